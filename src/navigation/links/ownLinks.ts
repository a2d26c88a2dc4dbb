import { getCustomerConfig } from "@/core/config";
import { isOwnHost, isUnder } from "@/core/http";
import { getQueryParamsValue } from "@/core/utils";
import { buildValues } from "@/platform/build";

/**
 * Whether a link comes from the school, the platform or the app for many institutes. Only such a link may sign a
 * learner in or be fetched with the learner's token: anybody can write the rest of it.
 */
export function isOwnLink(link: string): boolean {
  const { WEB_URL, custom_domain } = getCustomerConfig();
  const domains = [custom_domain, buildValues.CLASSROOM_DOMAIN, buildValues.PELLUMO_DOMAIN].filter(Boolean);
  const sites = [WEB_URL, ...domains.map((domain) => `https://${domain}`)];
  return isOwnHost(link) || sites.some((site) => isUnder(link, site));
}

/** The token with which a link signs the learner in, if it may. */
export const getExchangeToken = (link: string): string | null =>
  isOwnLink(link) ? getQueryParamsValue("exchange_token", link) || null : null;
