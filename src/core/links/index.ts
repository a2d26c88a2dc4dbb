import { KvoLogger } from "@/core/log";
import { links } from "@/platform/links";

/** Web pages, mail, the dialler and the chat that schools offer. No other kind of address leaves the app. */
const OPENABLE = ["http", "https", "mailto", "tel", "whatsapp"];

const SCHEME = /^([a-z][a-z0-9+.-]*):/i;
// A system may drop them and then read another scheme than was tested here.
const CONTROL_CHARACTER = /\p{Cc}/u;

/**
 * Whether an address, which may come from a web page, a message or the school's data, may leave the
 * app. Scripts, files, data and calls into other apps may not.
 */
export function isOpenable(address: unknown): address is string {
  if (typeof address !== "string" || CONTROL_CHARACTER.test(address.trim())) return false;
  const scheme = SCHEME.exec(address.trim())?.[1].toLowerCase();
  return scheme !== undefined && OPENABLE.includes(scheme);
}

/** Opens an address outside the app. False when it may not leave the app or nothing could open it. */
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
