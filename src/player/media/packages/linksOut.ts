import { openExternal } from "@/core/links";
import { KvoLogger, withoutQuery } from "@/core/log";
import { safeDecodeURIComponent } from "@/core/utils";

/** Returns the web page that an `intent:` link names for phones on which the linked app isn't installed. */
export function fallbackOf(address: string): string | undefined {
  const [, value] = /^intent:\/\/.*?browser_fallback_url[^=;]*=([^;]*);/.exec(address.trim()) ?? [];
  const page = safeDecodeURIComponent(value ?? "").trim();
  return /^http/i.test(page) ? page : undefined;
}

/** Opens a link of an article outside the app. */
export async function followLinkOut(address: string): Promise<void> {
  if (await openExternal(address)) return;
  const fallback = fallbackOf(address);
  if (fallback && (await openExternal(fallback))) return;
  KvoLogger.warn(
    "lplayer: STHPlayer",
    "onNavigationStateChange()",
    `Error!! Unknown url format in STH player, url = ${withoutQuery(address)}`,
  );
}
