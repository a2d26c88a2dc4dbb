/**
 * Takes an SVG text apart with regular expressions and writes a new one from the tags found in it.
 * Comments and CDATA go first, then the first tag must be the svg root, whose size becomes the
 * viewBox, and the remaining tags are filtered one by one. Text between tags is never copied to
 * the result. The expressions are shared but used through matchAll and replace, so no search
 * position carries over between calls.
 */
const shapes = new Set(["g", "path", "rect", "polygon", "ellipse", "circle"]);
const attributes = new Set(
  (
    "id transform style d points x y width height cx cy r rx ry fill fill-rule fill-opacity opacity " +
    "stroke stroke-width stroke-linecap stroke-linejoin stroke-opacity"
  ).split(" "),
);

/**
 * The groups are the closing slash, the name, the attributes and the slash of an empty element. A
 * quoted value may contain ">", so such a value doesn't end the tag early.
 */
const TAG = /<(\/?)([\w:-]+)((?:\s+[\w:-]+\s*=\s*(?:"[^"]*"|'[^']*'))*)\s*(\/?)>/g;
const ATTRIBUTE = /([\w:-]+)\s*=\s*(?:"([^"]*)"|'([^']*)')/g;
const HIDDEN = /<!--[\s\S]*?-->|<!\[CDATA\[[\s\S]*?\]\]>/g;
/**
 * Quotes, "<", ">" and "&" are absent, because a kept value is written between double quotes
 * again.
 */
const PLAIN_VALUE = /^[\w\s#.,;:%()+-]*$/;

const isPlain = (value: string) => PLAIN_VALUE.test(value) && !/url|import|expression/i.test(value);

/**
 * The group of the other quote style is undefined, so ?? also keeps an empty value in double
 * quotes.
 */
const readAttributes = (text: string) =>
  [...text.matchAll(ATTRIBUTE)].map(([, name, double, single]) => [name, double ?? single] as const);

const keptAttributes = (text: string) =>
  readAttributes(text)
    .filter(([name, value]) => attributes.has(name) && isPlain(value))
    .map(([name, value]) => ` ${name}="${value}"`)
    .join("");

function viewBoxOf(rootAttributes: string): string {
  const given = new Map(readAttributes(rootAttributes));
  // Without a viewBox, width="24px" and height="10" give "0 0 24 10". A missing size gives NaN,
  // which fails the check below and leads to the default box.
  const box =
    given.get("viewBox") ??
    `0 0 ${parseFloat(given.get("width") ?? "")} ${parseFloat(given.get("height") ?? "")}`;
  return /^[\d\s.,+-]+$/.test(box) ? box : "0 0 500 500";
}

/** Rebuilds the allowed elements with their end tags. Unknown elements are removed with their content. */
function keepShapes(body: string): string {
  const open: string[] = [];
  let kept = "";
  let skipped: { name: string; depth: number } | undefined;
  for (const [, closing, name, given, empty] of body.matchAll(TAG)) {
    if (skipped) {
      // Nested elements of the same name are counted, so `<a><a></a></a>` goes 1, 2, 1, 0 and the
      // skipping ends at the outer end tag.
      if (name === skipped.name && !empty) skipped.depth += closing ? -1 : 1;
      if (skipped.depth === 0) skipped = undefined;
    } else if (!shapes.has(name)) {
      if (!closing && !empty) skipped = { name, depth: 1 };
    } else if (!closing) {
      kept += `<${name}${keptAttributes(given)}${empty}>`;
      if (!empty) open.push(name);
    } else if (open.at(-1) === name) {
      // An end tag that doesn't match the innermost open element is dropped, and the end of the
      // function closes what is still open.
      open.pop();
      kept += `</${name}>`;
    }
  }
  return (
    kept +
    open
      .reverse()
      .map((name) => `</${name}>`)
      .join("")
  );
}

/**
 * Rebuilds an SVG from the shapes and attributes that illustrations need. This removes scripts, links, style sheets,
 * embedded pages and references to other documents. Returns "" if the text isn't an SVG.
 */
export function safeSvg(text: string): string {
  const source = text.replace(HIDDEN, "");
  const [root] = source.matchAll(TAG);
  if (root?.[2] !== "svg") return "";
  const body = source.slice(root.index + root[0].length).replace(/<\/svg\s*>\s*$/, "");
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${viewBoxOf(root[3])}">${keepShapes(body)}</svg>`;
}
