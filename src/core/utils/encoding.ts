import { KvoLogger } from "@/core/log";

const toEscape = (character: string) => `%${character.charCodeAt(0).toString(16).padStart(2, "0")}`;

/** Decodes a string whose characters are UTF-8 bytes. Returns null if the characters aren't valid UTF-8. */
function decodeByteText(text: string): string | null {
  if (/^[\0-\x7f]*$/.test(text)) return text;
  if (/[^\0-\xff]/.test(text)) return null;
  try {
    return decodeURIComponent(text.replace(/[\s\S]/g, toEscape));
  } catch {
    return null;
  }
}

/** Decodes a string that the server stores as UTF-8 bytes or percent-encoded. */
export function decodeServerData(text?: string | null): string | null {
  if (!text) return null;
  const decoded = decodeByteText(text);
  if (decoded !== null) return decoded;
  try {
    return decodeURIComponent(text);
  } catch (error) {
    KvoLogger.warn("main", "decodeServerData()", `Error:${error} Str: ${text}`);
    return text;
  }
}

const SURROGATES = /[\uD800-\uDBFF][\uDC00-\uDFFF]|[\uD800-\uDFFF]/g;
const withoutLoneHalves = (text: string) =>
  text.replace(SURROGATES, (found) => (found.length === 2 ? found : "\uFFFD"));

/** Converts a string to its UTF-8 bytes, each as one character. */
export const encodeServerData = (text: string): string =>
  encodeURIComponent(withoutLoneHalves(text)).replace(/%([0-9A-F]{2})/g, (_, code) =>
    String.fromCharCode(Number.parseInt(code, 16)),
  );

/** Decodes percent escapes. Returns the string unchanged if they are invalid. */
export function safeDecodeURIComponent(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch (error) {
    console.log("err decoding value ::decodeURIComponent)", error);
    return text;
  }
}

const ESCAPE = /%(?:u([0-9a-f]{4})|([0-9a-f]{2}))/gi;

/**
 * Decodes text that was encoded with JavaScript's `escape()`: "%E9" and "%u0939" each stand for one
 * character. Everything else, such as a single percent sign, stays unchanged.
 */
export const decodeEscapes = (text: string): string =>
  text.replace(ESCAPE, (_, long, short) => String.fromCharCode(Number.parseInt(long ?? short, 16)));
