import { getCustomerConfig } from "@/core/config";
import { isOwnHost, isUnder } from "@/core/http";
import { getQueryParamsValue } from "@/core/utils";
import { buildValues } from "@/platform/build";

/**
 * Whether a link leads to a domain of the school or of the app. Other links can come from anybody, so they
 * must not sign a learner in or be requested with the learner's token.
 */
export function isOwnLink(link: string): boolean {
  const { WEB_URL, custom_domain } = getCustomerConfig();
  const domains = [custom_domain, buildValues.CLASSROOM_DOMAIN, buildValues.PELLUMO_DOMAIN].filter(Boolean);
  const sites = [WEB_URL, ...domains.map((domain) => `https://${domain}`)];
  return isOwnHost(link) || sites.some((site) => isUnder(link, site));
}

/** The token in a link that signs the learner in. Null if the link has no token or isn't allowed to sign anybody in. */
export const getExchangeToken = (link: string): string | null =>
  isOwnLink(link) ? getQueryParamsValue("exchange_token", link) || null : null;
