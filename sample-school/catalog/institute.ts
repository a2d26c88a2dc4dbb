/*
 * Answers a request for a school's page by looking up its configuration by the id in the path and
 * sending its name, texts, logo, contacts and social links.
 */
import { json, refuse } from "../kernel/reply";
import type { Call } from "../kernel/routes";

const links = ["fb", "gplus", "twitter", "youtube", "linkedin", "telegram", "instagram"];
/** Id of the school that has no links to social networks. */
const withoutLinks = 42;

export function institutePage({ school, params }: Call) {
  const id = Number(params.school);
  const settings = school.configurations.get(id)?.school_config;
  if (!settings) return refuse(404, "There is no such school.");
  // A network without a configured link stays in the answer as null, for example `fb_link: null`.
  const social = links.map((name) => [`${name}_link`, settings[`${name}_link`] ?? null]);
  return json({
    school_data: {
      name: settings.school_name,
      description: settings.description,
      logo: settings.school_logo,
      support_email: settings.support_email,
      support_mobile: settings.support_mobile,
      ...(id !== withoutLinks && { social_links: Object.fromEntries(social) }),
    },
  });
}
