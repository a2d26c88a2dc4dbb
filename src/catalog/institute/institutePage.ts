/**
 * Converts the server's answer about a school into the flat, camel-case object that the views
 * read. This list drives the types on both sides as well as the conversion, so a network added
 * here gets its `…_link` input and its `…Link` output together.
 */
const links = ["fb", "gplus", "twitter", "youtube", "linkedin", "telegram", "instagram"] as const;
type Link = (typeof links)[number];

export interface InstitutePageInfo extends Partial<Record<`${Link}Link`, string | null>> {
  name?: string | null;
  description?: string | null;
  /** URL of the logo. */
  logo?: string | null;
  supportEmail?: string | null;
  supportMobile?: string | null;
}

export interface InstituteAnswer {
  school_data?: {
    name?: string | null;
    description?: string | null;
    logo?: string | null;
    support_email?: string | null;
    support_mobile?: string | null;
    social_links?: Partial<Record<`${Link}_link`, string | null>> | null;
  } | null;
}

export function setinstitutePage({ response }: { response?: InstituteAnswer | null }): InstitutePageInfo {
  const school = response?.school_data;
  // An answer without a school becomes an empty object, so readers can access its fields without a
  // null check.
  if (!school) return {};
  const { name, description, logo, support_email: supportEmail, support_mobile: supportMobile } = school;
  // For "fb" this gives the pair `["fbLink", social_links.fb_link]`. Without `social_links`, the
  // keys are still there but their values are undefined.
  const social = links.map((link) => [`${link}Link`, school.social_links?.[`${link}_link`]]);
  return { name, description, logo, supportEmail, supportMobile, ...Object.fromEntries(social) };
}
