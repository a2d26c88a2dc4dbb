const plainNames = new Set(
  "title alt width height colspan rowspan align valign dir lang start type color controls".split(" "),
);
const styleNames = new Set(
  (
    "color background-color text-align text-decoration font-size font-style font-weight line-height " +
    "vertical-align list-style-type width height max-width margin-left padding-left border border-collapse"
  ).split(" "),
);

const LINK = /^\s*(https?:\/\/|mailto:|tel:)/i;
const MEDIA = /^\s*((https?:)?\/\/|data:image\/(png|jpe?g|gif|webp);base64,)/i;

const isPlainStyle = (declaration: string) => {
  const [name, ...value] = declaration.split(":");
  return styleNames.has(name.trim().toLowerCase()) && /^[\w\s#.,%()-]+$/.test(value.join(":"));
};

/** Returns the part of an attribute's value that a learner's text may contain, or undefined if there is none. */
function keptValue(name: string, value: string): string | undefined {
  if (name === "href") return LINK.test(value) ? value : undefined;
  if (name === "src" || name === "poster") return MEDIA.test(value) ? value : undefined;
  if (name === "style") return value.split(";").filter(isPlainStyle).join(";") || undefined;
  return plainNames.has(name) ? value : undefined;
}

// The value is already HTML. Its "&" characters stay as they are, because they can belong to escaped characters such as
// `&lt;`.
const quote = (value: string) =>
  value.replaceAll('"', "&quot;").replaceAll("<", "&lt;").replaceAll(">", "&gt;");

export const safeAttributes = (given: readonly (readonly [name: string, value: string])[]): string =>
  given
    .map(([name, value]) => {
      const kept = keptValue(name, value);
      return kept === undefined ? "" : ` ${name}="${quote(kept)}"`;
    })
    .join("");
