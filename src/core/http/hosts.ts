import { urls } from "@/core/constants";

const parse = (url: string) => {
  try {
    return new URL(url);
  } catch {
    return undefined;
  }
};

/** Whether an address is a base address or lies below it. Naming the base somewhere in the text is not enough. */
export function isUnder(url: string, base: string): boolean {
  const address = parse(url);
  const root = parse(base);
  if (!address || !root || address.origin !== root.origin) return false;
  const path = root.pathname.replace(/\/$/, "");
  return address.pathname === path || address.pathname.startsWith(`${path}/`);
}

export const isApiHost = (url: string): boolean => isUnder(url, urls.API_BASE_URL);
export const isEventHost = (url: string): boolean => isUnder(url, urls.TAVO_EVENTS);

/** What takes the watch time of courses with limited play time. */
export const isPlayTimeHost = (url: string): boolean => isUnder(url, urls.PLAY_TIME_EVENTS);
/** What signs the addresses of uploads. */
export const isSigner = (url: string): boolean => isUnder(url, urls.PRE_SIGNED_URL);

/** The platform's own hosts: they alone are given the learner's token. */
export const isOwnHost = (url: string): boolean =>
  [urls.API_BASE_URL, urls.NEWSFEED_BASE_URL, urls.CDN_API_URL, urls.TAVO_EVENTS, urls.CDN_SESSION_URL].some(
    (base) => isUnder(url, base),
  );

/** A relative address leads to the API, yet is treated as one of another host. */
export function absoluteUrl(url: string): string {
  if (/^[a-z][a-z\d+.-]*:|^\/\//i.test(url)) return url;
  return `${urls.API_BASE_URL.replace(/\/+$/, "")}/${url.replace(/^\/+/, "")}`;
}
