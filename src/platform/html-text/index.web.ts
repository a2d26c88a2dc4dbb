import type { ReadHtmlText } from "./contract";

const UNSEEN = ["SCRIPT", "STYLE"];

function textOf(node: Node): string {
  if (node.nodeType === Node.TEXT_NODE) return node.nodeValue ?? "";
  if (node.nodeName === "BR") return "\n";
  return UNSEEN.includes(node.nodeName) ? "" : [...node.childNodes].map(textOf).join("");
}

// A document created by `DOMParser` runs no scripts and loads no files.
export const readHtmlText: ReadHtmlText = (html) =>
  textOf(new DOMParser().parseFromString(html, "text/html").body);
