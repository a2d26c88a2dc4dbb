import { urls } from "@/core/constants";

const parse = (url: string) => {
  try {
    return new URL(url);
  } catch {
    return undefined;
  }
};

/** Whether a URL equals a base URL or lies below it. A URL that only contains the base somewhere doesn't count. */
export function isUnder(url: string, base: string): boolean {
  const address = parse(url);
  const root = parse(base);
  if (!address || !root || address.origin !== root.origin) return false;
  const path = root.pathname.replace(/\/$/, "");
  return address.pathname === path || address.pathname.startsWith(`${path}/`);
}

export const isApiHost = (url: string): boolean => isUnder(url, urls.API_BASE_URL);
export const isEventHost = (url: string): boolean => isUnder(url, urls.TAVO_EVENTS);

/** Whether the URL belongs to the service that records watch time for courses with limited play time. */
export const isPlayTimeHost = (url: string): boolean => isUnder(url, urls.PLAY_TIME_EVENTS);
/** Whether the URL belongs to the service that signs upload URLs. */
export const isSigner = (url: string): boolean => isUnder(url, urls.PRE_SIGNED_URL);

/**
 * Whether the URL belongs to one of the services of the school's server. Only requests to these services contain the
 * learner's token.
 */
export const isOwnHost = (url: string): boolean =>
  [urls.API_BASE_URL, urls.NEWSFEED_BASE_URL, urls.CDN_API_URL, urls.TAVO_EVENTS, urls.CDN_SESSION_URL].some(
    (base) => isUnder(url, base),
  );

/**
 * Resolves a relative URL against the API. The other functions of this file treat a relative URL as the URL of a
 * foreign host.
 */
export function absoluteUrl(url: string): string {
  if (/^[a-z][a-z\d+.-]*:|^\/\//i.test(url)) return url;
  return `${urls.API_BASE_URL.replace(/\/+$/, "")}/${url.replace(/^\/+/, "")}`;
}
