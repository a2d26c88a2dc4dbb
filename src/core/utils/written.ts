import { decodeServerData } from "./encoding";
import { isHtml, StripHTML } from "./html";

const signs: Record<string, string> = { amp: "&", lt: "<", gt: ">", quot: '"', apos: "'" };
const ENTITY = /&(?:(amp|lt|gt|quot|apos)|#(\d{1,6})|#x([\da-f]{1,5}));/gi;

const readEntities = (text: string): string =>
  text.replace(ENTITY, (_, name?: string, decimal?: string, hex?: string) =>
    name ? signs[name.toLowerCase()] : String.fromCodePoint(Number(decimal ?? `0x${hex}`)),
  );

/**
 * Returns the plain text of what a user has written. The server stores HTML for texts that were written in a web
 * editor, and plain text for texts that were written in the app.
 */
export function readWritten(stored: string | null | undefined): string {
  const text = decodeServerData(stored) ?? "";
  return isHtml(text) ? readEntities(StripHTML(text)) : text;
}

/**
 * Converts typed text to the form in which the server stores it. Characters that would be read as HTML are written as
 * entities. `before` is the stored text that the learner has edited. If the learner changed nothing, `before` is
 * returned, because it may contain HTML formatting that plain text would lose.
 */
export function writeTyped(typed: string, before?: string | null): string {
  if (before && readWritten(before) === typed) return before;
  if (!isHtml(typed)) return typed;
  return typed.replace(/[&<>]/g, (sign) => `&#${sign.charCodeAt(0)};`).replaceAll("\n", "<br>\n");
}
