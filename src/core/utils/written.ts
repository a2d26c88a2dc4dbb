import { decodeServerData } from "./encoding";
import { isHtml, StripHTML } from "./html";

const signs: Record<string, string> = { amp: "&", lt: "<", gt: ">", quot: '"', apos: "'" };
const ENTITY = /&(?:(amp|lt|gt|quot|apos)|#(\d{1,6})|#x([\da-f]{1,5}));/gi;

const readEntities = (text: string): string =>
  text.replace(ENTITY, (_, name?: string, decimal?: string, hex?: string) =>
    name ? signs[name.toLowerCase()] : String.fromCodePoint(Number(decimal ?? `0x${hex}`)),
  );

/** The words of what somebody wrote for others, as the platform keeps it: on the web it became HTML, here it was typed. */
export function readWritten(stored: string | null | undefined): string {
  const text = decodeServerData(stored) ?? "";
  return isHtml(text) ? readEntities(StripHTML(text)) : text;
}

/**
 * Typed words as the platform keeps them. What would be taken for tags there is written with entities, so that it reads
 * as it was typed. Where they change nothing in `before`, that stays, with what was formatted on the web.
 */
export function writeTyped(typed: string, before?: string | null): string {
  if (before && readWritten(before) === typed) return before;
  if (!isHtml(typed)) return typed;
  return typed.replace(/[&<>]/g, (sign) => `&#${sign.charCodeAt(0)};`).replaceAll("\n", "<br>\n");
}
