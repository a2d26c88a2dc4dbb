const TABLE_CLASS = "TAVO_Table_sort";

// Matches comments, scripts and styles first, so that a "<table" inside them doesn't count as a tag.
const MARKUP =
  /<!--[\s\S]*?-->|<(script|style|textarea|title)\b[\s\S]*?<\/\1\s*>|<([a-z][a-z0-9:-]*)(?=[\s/>])((?:"[^"]*"|'[^']*'|[^'">])*)>/gi;
const ATTRIBUTE = /([^\s=/"']+)(\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s"']+)))?/g;

function withTableClass(attributes: string): string {
  let isSeen = false;
  const changed = attributes.replace(ATTRIBUTE, (whole, name, _value, quoted, singleQuoted, bare) => {
    if (isSeen || name.toLowerCase() !== "class") return whole;
    isSeen = true;
    const classes: string[] = (quoted ?? singleQuoted ?? bare ?? "").split(/\s+/).filter(Boolean);
    const all = new Set([...classes, TABLE_CLASS]);
    const quote = singleQuoted === undefined ? '"' : "'";
    return `${name}=${quote}${[...all].join(" ")}${quote}`;
  });
  return isSeen ? changed : ` class="${TABLE_CLASS}"${attributes}`;
}

/** Adds a CSS class to every table in the HTML. The school's pages use this class to style and sort tables. */
export const appendTavoTableClassToText = (html: string): string =>
  html.replace(MARKUP, (markup, _rawElement, name?: string, attributes = "") =>
    name?.toLowerCase() === "table" ? `<${name}${withTableClass(attributes)}>` : markup,
  );
