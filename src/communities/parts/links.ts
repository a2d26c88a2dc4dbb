import { StripHTML } from "@/core/utils";
import { escapeHtml } from "@/ui-mobile/html-view";

const TAIL = "[-a-zA-Z0-9()@:%_+.~#?&/=]*";
const HOST = "[-a-zA-Z0-9@:%._+~#=]{1,256}\\.[a-zA-Z0-9()]{1,6}\\b";
const LINK = new RegExp(`^(?:https?://(?:www\\.)?${HOST}${TAIL}|${HOST}${TAIL})$`);

const ANCHOR_OR_TAG = /(<a\b[\s\S]*?<\/a\s*>|<[^>]*>)/gi;

/** Matches what separates two words: "|" or spaces, some of which the post editor stores as `&nbsp;`. */
const GAP = /((?:[\s|]|&nbsp;)+)/;

function linkWord(word: string): string {
  const address = word.replaceAll("&amp;", "&");
  if (!LINK.test(address)) return word;
  return `<a href="${escapeHtml(address.startsWith("http") ? address : `http://${address}`)}">${word}</a>`;
}

/** Turns the URLs in a post's text into links. Existing links and other tags stay unchanged. */
export const linkAddresses = (html: string): string =>
  html
    .split(ANCHOR_OR_TAG)
    .map((part, place) => (place % 2 ? part : part.split(GAP).map(linkWord).join("")))
    .join("");

const SUMMARY = 277;

const LINE_END = /<(?:br|\/(?:p|div|li|h\d))\b[^>]*>|<div\b[^>]*>|&nbsp;/gi;
/** Matches an HTML entity or an emoji that was cut in half at the end of the summary. */
const CUT_SIGN = /&#?\w*$|[\uD800-\uDBFF]$/;

/** Beginning of a post as plain text. Escaped characters stay escaped, so that they can't form a tag. */
export function summaryOf(content: string): string {
  const text = StripHTML(content.replace(LINE_END, " ")).replace(/\s+/g, " ").trim();
  return text.length > SUMMARY ? `${text.slice(0, SUMMARY - 3).replace(CUT_SIGN, "")}...` : text;
}

/** Slug of a new post. The timestamp keeps it unique if two posts have the same title. */
export const slugOf = (title: string, now = Date.now()): string =>
  `${title
    .replace(/[^\w\s-]/g, "")
    .replace(/[^a-zA-Z0-9-]/g, "-")
    .toLowerCase()}-${now}`;
