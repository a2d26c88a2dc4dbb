import { safeAttributes } from "./safeAttributes";

const elements = new Set(
  (
    "a abbr b bdi bdo blockquote br caption center cite code col colgroup dd del details dfn div dl dt em " +
    "figcaption figure font h1 h2 h3 h4 h5 h6 hr i img ins kbd li mark ol p pre q rp rt ruby s samp small span " +
    "strike strong sub summary sup table tbody td tfoot th thead time tr tt u ul var wbr audio source video"
  ).split(" "),
);
/** They hold no text of the learner's: what stands in them goes too. */
const sealed = new Set(
  "script style iframe object noscript noembed noframes template textarea select svg math title xmp".split(
    " ",
  ),
);
const empty = new Set("br col hr img source wbr".split(" "));

const MARKUP =
  /<!--[\s\S]*?(?:-->|$)|<[!?][^>]*>|<(\/?)([a-z][^\s/<>]*)(?=[\s/>])((?:"[^"]*"|'[^']*'|[^'"<>])*)>/gi;

const escapeText = (text: string) => text.replaceAll("<", "&lt;").replaceAll(">", "&gt;");

/** Where the content of a sealed element ends: after its closing tag, or with the text. */
function endOf(name: string, html: string, from: number): number {
  const closing = new RegExp(`</${name}[^>]*>`, "gi");
  closing.lastIndex = from;
  return closing.exec(html) ? closing.lastIndex : html.length;
}

/** Closes the open elements from the innermost to the one at `first`. */
const closeFrom = (first: number, open: string[]): string =>
  open
    .splice(first)
    .reverse()
    .map((name) => `</${name}>`)
    .join("");

/**
 * Writes a learner's HTML anew from the elements and attributes that make up a text: no scripts, event handlers,
 * forms, embedded pages, ids or classes. All elements are closed, so it can't leave the place it is put in.
 */
export function safeHtml(html: string | null | undefined): string {
  const source = html ?? "";
  const open: string[] = [];
  let written = "";
  let position = 0;
  for (const { index, 0: markup, 1: slash, 2: given = "", 3: attributes } of source.matchAll(MARKUP)) {
    if (index < position) continue;
    written += escapeText(source.slice(position, index));
    position = index + markup.length;
    const name = given.toLowerCase();
    if (sealed.has(name) && !slash) position = endOf(name, source, position);
    if (!elements.has(name)) continue;
    if (slash) written += open.includes(name) ? closeFrom(open.lastIndexOf(name), open) : "";
    else {
      written += `<${name}${safeAttributes(attributes)}>`;
      if (!empty.has(name)) open.push(name);
    }
  }
  return written + escapeText(source.slice(position)) + closeFrom(0, open);
}
