import { pictureStyle, scriptValue, typeface } from "@/ui-mobile/html-view";

/** The text styles of the editor, by the names that `document.execCommand` uses. */
export const textStyles = ["strikeThrough", "bold", "italic", "underline"] as const;
export type TextStyleName = (typeof textStyles)[number];

/** A message that the editor page sends to the app, for example when the text or the focus has changed. */
export interface EditorReport {
  event: "ready" | "content" | "focus" | "blur" | "styles";
  html?: string;
  styles?: TextStyleName[];
  /** Distance from the top of the page to the cursor. */
  cursor?: number;
  /** Height of the text. */
  height?: number;
}

interface Look {
  color: string;
  background: string;
  hint: string;
  /** Accessible name of the field, and its placeholder. */
  label: string;
}

const css = ({ color, background, hint }: Look) => `
${typeface}
html, body { margin: 0; height: 100%; background: ${background}; color: ${color}; }
#text { min-height: calc(100% - 24px); padding: 12px; outline: none; font: 15px/1.5 App, sans-serif; overflow-wrap: anywhere; }
#text, #text :is(p, div) { unicode-bidi: plaintext; }
#text:empty::before { content: attr(aria-label); color: ${hint}; }
${pictureStyle}
a { color: inherit; }`;

const script = `
var text = document.getElementById("text");
function tell(report) { window.ReactNativeWebView.postMessage(JSON.stringify(report)); }
function findCursor() {
  var range = getSelection().rangeCount ? getSelection().getRangeAt(0) : null;
  var place = range && range.getBoundingClientRect();
  if (!place || place.height) return place ? place.bottom : 0;
  // In an empty line, the cursor's rectangle has no height.
  var line = range.startContainer.childNodes[range.startOffset] || range.startContainer;
  return line.getBoundingClientRect ? line.getBoundingClientRect().top + 24 : 0;
}
function tellStyles() {
  var styles = ${JSON.stringify(textStyles)}.filter(function (name) { return document.queryCommandState(name); });
  tell({ event: "styles", styles: styles, cursor: findCursor() });
}
function tellContent() {
  tell({ event: "content", html: text.innerHTML, height: text.offsetHeight });
  tellStyles();
}
text.addEventListener("input", tellContent);
text.addEventListener("focus", function () { tell({ event: "focus" }); });
text.addEventListener("blur", function () { tell({ event: "blur" }); });
text.addEventListener("paste", function (event) {
  event.preventDefault();
  document.execCommand("insertText", false, event.clipboardData.getData("text/plain"));
});
document.addEventListener("selectionchange", function () { if (document.activeElement === text) tellStyles(); });
window.mark = function (name) { text.focus(); document.execCommand(name); tellContent(); };
tell({ event: "ready", height: text.offsetHeight });`;

/** The HTML page of the editor. The caller must sanitise `html`, the initial text. */
export const editorPage = (html: string, look: Look): string => `<!DOCTYPE html>
<html><head><meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1">
<style>${css(look)}</style></head>
<body><div id="text" contenteditable="true" role="textbox" aria-multiline="true"></div>
<script>
document.getElementById("text").setAttribute("aria-label", ${scriptValue(look.label)});
document.getElementById("text").innerHTML = ${scriptValue(html)};
${script}</script></body></html>`;

export function readReport(text: string): EditorReport | undefined {
  try {
    const report = JSON.parse(text);
    return typeof report?.event === "string" ? report : undefined;
  } catch {
    return undefined;
  }
}
