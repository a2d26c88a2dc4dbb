import { textType } from "@/core/constants";

const PREVIEW_LENGTH = 100;
const MATH_BLOCK = /\\\[.*?\\\]|\\\(.*?\\\)/;
const TAG = /<[^>]+>/g;

/** After the last ">" no tag ends. Looking for its end from each "<" there would take minutes in a text made for that. */
function withoutTags(html: string): string {
  const end = html.lastIndexOf(">") + 1;
  return html.slice(0, end).replace(TAG, "") + html.slice(end);
}

/** Removes the first math block; later ones stay. */
export const stripMath = (text: string): string => text.replace(MATH_BLOCK, "");

const CLOSING_TAG = /<\/[a-z][a-z\d]*\s*>/i;
/** What needs no closing tag. In "x<p and p>q" no attribute has a value, so it is none. */
const LONE_TAG = /<(?:br|hr|img|p|div|li|input)(?:\s+[\w:-]+\s*=\s*(?:"[^"]*"|'[^']*'|[^\s"'<>=]+))*\s*\/?>/i;
const ENTITY = /&(?:nbsp|amp|lt|gt|quot|apos|#\d+|#x[\da-f]+);/i;

/**
 * Whether a text of the platform is HTML. Editors on the web store what people write as HTML, the app's own fields as
 * it was typed: there "x<y and y>z" holds no tag.
 */
export const isHtml = (text: string): boolean =>
  [CLOSING_TAG, LONE_TAG, ENTITY].some((sign) => sign.test(text));

/** Removes the tags of an HTML text; one that was typed stays as it is. */
export const StripHTML = (text: string): string =>
  isHtml(text) ? withoutTags(text.replace(/&nbsp;/gi, "")) : text;

/** A plain preview of a question's HTML, cut after 100 characters. */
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

/** How a text has to be drawn: plainly, as HTML, or with mathematics. */
export function getStringType(text: string) {
  if (MATH_BLOCK.test(text)) return textType.MATHJAX;
  if (!HTML_MARKS.some((mark) => text.includes(mark))) return textType.JUST_TEXTS;
  return text.includes("style") ? textType.HTML_INTENSIVE : textType.EASY_HTML;
}
