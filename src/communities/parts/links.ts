import { StripHTML } from "@/core/utils";
import { escapeHtml } from "@/ui-mobile/html-view";

const TAIL = "[-a-zA-Z0-9()@:%_+.~#?&/=]*";
const HOST = "[-a-zA-Z0-9@:%._+~#=]{1,256}\\.[a-zA-Z0-9()]{1,6}\\b";
const LINK = new RegExp(`^(?:https?://(?:www\\.)?${HOST}${TAIL}|${HOST}${TAIL})$`);

/** The words of a text, and which of them are addresses. */
export const detectLinks = (text?: string | null) =>
  text ? text.split(/[\s|]+/).map((value) => ({ isLink: LINK.test(value), value })) : [];

const ANCHOR_OR_TAG = /(<a\b[\s\S]*?<\/a\s*>|<[^>]*>)/gi;

const toAnchor = (word: string) =>
  `<a href="${escapeHtml(word.startsWith("http") ? word : `http://${word}`)}">${word}</a>`;

/** Makes anchors of the addresses in a post's text. Anchors that stand there, and tags, stay as they are. */
export function linkAddresses(html: string): string {
  const words = new Set(
    detectLinks(StripHTML(html))
      .filter(({ isLink }) => isLink)
      .map(({ value }) => value),
  );
  if (!words.size) return html;
  return html
    .split(ANCHOR_OR_TAG)
    .map((part, place) =>
      place % 2
        ? part
        : part
            .split(/([\s|]+)/)
            .map((word) => (words.has(word) ? toAnchor(word) : word))
            .join(""),
    )
    .join("");
}

const SUMMARY = 277;

/** The beginning of a post in plain words. */
export function summaryOf(content: string): string {
  const text = StripHTML(content);
  return text.length > SUMMARY ? `${text.slice(0, SUMMARY - 3)}...` : text;
}

/** A post's name in links; the time keeps two posts of one title apart. */
export const slugOf = (title: string, now = Date.now()): string =>
  `${title
    .replace(/[^\w\s-]/g, "")
    .replace(/[^a-zA-Z0-9-]/g, "-")
    .toLowerCase()}-${now}`;
