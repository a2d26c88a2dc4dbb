import { textType } from "@/core/constants";

const PREVIEW_LENGTH = 100;
const MATH_BLOCK = /\\\[.*?\\\]|\\\(.*?\\\)/;
const TAG = /<[^>]+>/g;

/** Removes the first math block; later ones stay. */
export const stripMath = (text: string): string => text.replace(MATH_BLOCK, "");

export const StripHTML = (text: string): string => text.replace(/&nbsp;/gi, "").replace(TAG, "");

/** A plain preview of a question's HTML, cut after 100 characters. */
export function StripQuestions(html: unknown): string {
  if (typeof html !== "string") return "";
  const plain = html
    .replace(/<style[\s\S]+?<\/style>/gi, " ")
    .replace(/<br>/gi, " ")
    .replace(/&nbsp;/gi, " ")
    .replace(TAG, "");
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
