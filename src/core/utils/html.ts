import { textType } from "@/core/constants";

const PREVIEW_LENGTH = 100;
const MATH_BLOCK = /\\\[.*?\\\]|\\\(.*?\\\)/;
const TAG = /<[^>]+>/g;

/**
 * Removes the tags. Only the part up to the last ">" is searched, because the regular expression could otherwise take
 * minutes for a text with many "<".
 */
function withoutTags(html: string): string {
  const end = html.lastIndexOf(">") + 1;
  return html.slice(0, end).replace(TAG, "") + html.slice(end);
}

/** Removes the first math block. Later math blocks stay. */
export const stripMath = (text: string): string => text.replace(MATH_BLOCK, "");

const CLOSING_TAG = /<\/[a-z][a-z\d]*\s*>/i;
/**
 * Detects HTML without closing tags. Attributes must have values, so that plain text such as "x<p and p>q"
 * doesn't match.
 */
const LONE_TAG = /<(?:br|hr|img|p|div|li|input)(?:\s+[\w:-]+\s*=\s*(?:"[^"]*"|'[^']*'|[^\s"'<>=]+))*\s*\/?>/i;
const ENTITY = /&(?:nbsp|amp|lt|gt|quot|apos|#\d+|#x[\da-f]+);/i;

/**
 * Whether a text from the server is HTML. Texts that were written in a web editor are HTML. Texts that were
 * written in the app are plain text, but may contain "<" and ">" too, as in "x<y and y>z".
 */
export const isHtml = (text: string): boolean =>
  [CLOSING_TAG, LONE_TAG, ENTITY].some((sign) => sign.test(text));

/** Removes the tags from HTML. Plain text stays unchanged. */
export const StripHTML = (text: string): string =>
  isHtml(text) ? withoutTags(text.replace(/&nbsp;/gi, "")) : text;

/** Returns a question's text without HTML, shortened to 100 characters. */
export function StripQuestions(html: unknown): string {
  if (typeof html !== "string") return "";
  const plain = withoutTags(
    html
      .replace(/<style[\s\S]+?<\/style>/gi, " ")
      .replace(/<br>/gi, " ")
      .replace(/&nbsp;/gi, " "),
  );
  return plain.length > PREVIEW_LENGTH ? `${plain.slice(0, PREVIEW_LENGTH)}...` : plain;
}

const LAST_CODE_POINT = 0x10ffff;

/** Decodes the decimal entities ("&#65;"); named and hexadecimal ones stay as they are. */
export const decodeHtmlEntities = (text: string): string =>
  text.replace(/&#(\d+);/g, (entity, digits) =>
    Number(digits) <= LAST_CODE_POINT ? String.fromCodePoint(Number(digits)) : entity,
  );

const HTML_MARKS = ["<table", "href", "<img", "<iframe", "<p", "/>", "<div", "<body"];

/** Tells how a text has to be rendered: as plain text, as HTML or with formulas. */
export function getStringType(text: string) {
  if (MATH_BLOCK.test(text)) return textType.MATHJAX;
  if (!HTML_MARKS.some((mark) => text.includes(mark))) return textType.JUST_TEXTS;
  return text.includes("style") ? textType.HTML_INTENSIVE : textType.EASY_HTML;
}
