import { KvoLogger } from "@/core/log";
import { links } from "@/platform/links";

/** URL schemes for web pages, mail, phone calls and the chat app that schools use. Other links aren't opened. */
const OPENABLE = ["http", "https", "mailto", "tel", "whatsapp"];

const SCHEME = /^([a-z][a-z0-9+.-]*):/i;
// URLs with control characters aren't opened. The operating system may remove these characters, and the URL could then
// have a scheme that wasn't checked.
const CONTROL_CHARACTER = /\p{Cc}/u;

/**
 * Whether a URL may be opened outside the app. It may come from a web page, a message or the school's data, so scripts,
 * files, data URLs and the schemes of other apps are not allowed.
 */
export function isOpenable(address: unknown): address is string {
  if (typeof address !== "string" || CONTROL_CHARACTER.test(address.trim())) return false;
  const scheme = SCHEME.exec(address.trim())?.[1].toLowerCase();
  return scheme !== undefined && OPENABLE.includes(scheme);
}

/** Opens a URL outside the app. Resolves to false if that isn't allowed or no app can open it. */
export async function openExternal(address: unknown): Promise<boolean> {
  try {
    if (!isOpenable(address)) throw new Error("not an address that leaves the app");
    await links.open(address.trim());
    return true;
  } catch (error) {
    KvoLogger.warn("links", "openExternal()", `Can't handle url: ${error}`);
    return false;
  }
}
