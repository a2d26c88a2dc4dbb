import { Tokenizer } from "htmlparser2";
import { escapeSigns } from "./escapeSigns";
import { safeAttributes } from "./safeAttributes";

const elements = new Set(
  (
    "a abbr b bdi bdo blockquote br caption center cite code col colgroup dd del details dfn div dl dt em " +
    "figcaption figure font h1 h2 h3 h4 h5 h6 hr i img ins kbd li mark ol p pre q rp rt ruby s samp small span " +
    "strike strong sub summary sup table tbody td tfoot th thead time tr tt u ul var wbr audio source video"
  ).split(" "),
);
/**
 * These elements are removed together with their content. Of all other elements that aren't allowed, only the tags are
 * removed, and the text is kept.
 */
const sealed = new Set(
  "script style iframe object noscript noembed noframes template textarea select svg math title xmp".split(
    " ",
  ),
);
const empty = new Set("br col hr img source wbr".split(" "));

const escapeText = (text: string) => text.replaceAll("<", "&lt;").replaceAll(">", "&gt;");

/**
 * Keeps track of the open elements and returns their end tags. `counts` contains the number of open elements of each
 * name, because searching `names` would be slow for deeply nested elements.
 */
function openElements() {
  const names: string[] = [];
  const counts = new Map<string, number>();
  const count = (name: string, step: 1 | -1) => counts.set(name, (counts.get(name) ?? 0) + step);
  return {
    open: (name: string) => {
      names.push(name);
      count(name, 1);
    },
    /** Closes the innermost element of this name, and all open elements inside it. */
    close: (name: string): string => {
      if (!counts.get(name)) return "";
      const inner = names.splice(names.lastIndexOf(name)).reverse();
      for (const one of inner) count(one, -1);
      return inner.map((one) => `</${one}>`).join("");
    },
    closeAll: (): string => names.reverse().reduce((written, name) => `${written}</${name}>`, ""),
  };
}

const ignore = () => undefined;

/**
 * Rebuilds a learner's HTML from the elements and attributes that are allowed: no scripts, event handlers, forms,
 * embedded pages, ids or classes. All elements are closed, so the HTML can't affect the page around it.
 */
export function safeHtml(html: string | null | undefined): string {
  const source = escapeSigns(html ?? "");
  const nameAt = (start: number, end: number) => source.slice(start, end).toLowerCase();
  const elementsOpen = openElements();
  let written = "";
  let element = "";
  let attributes: [name: string, value: string][] = [];
  /** Name of the element whose content is being removed. Empty if the content is kept. */
  let seal = "";
  const endOpening = () => {
    if (seal) return;
    if (sealed.has(element)) seal = element;
    if (!elements.has(element)) return;
    written += `<${element}${safeAttributes(attributes)}>`;
    if (!empty.has(element)) elementsOpen.open(element);
  };
  const reader = new Tokenizer(
    { decodeEntities: false },
    {
      ontext: (start, end) => {
        if (!seal) written += escapeText(source.slice(start, end));
      },
      onopentagname: (start, end) => {
        element = nameAt(start, end);
        attributes = [];
      },
      onattribname: (start, end) => attributes.push([nameAt(start, end), ""]),
      onattribdata: (start, end) => {
        attributes[attributes.length - 1][1] = source.slice(start, end);
      },
      onopentagend: endOpening,
      onselfclosingtag: endOpening,
      onclosetag: (start, end) => {
        const name = nameAt(start, end);
        if (!seal) written += elementsOpen.close(name);
        else if (name === seal) seal = "";
      },
      onattribend: ignore,
      onattribentity: ignore,
      ontextentity: ignore,
      oncdata: ignore,
      oncomment: ignore,
      ondeclaration: ignore,
      onprocessinginstruction: ignore,
      onend: ignore,
    },
  );
  reader.write(source);
  reader.end();
  return written + elementsOpen.closeAll();
}
