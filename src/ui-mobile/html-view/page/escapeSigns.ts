/** What ends a formula, and the whole formula. */
const formulas = [
  { end: "\\)", whole: /\\\([\s\S]*?\\\)/g },
  { end: "\\]", whole: /\\\[[\s\S]*?\\\]/g },
  { end: "$$", whole: /\$\$[\s\S]*?\$\$/g },
];

/** The typesetter reads line breaks within a formula as such. */
const escapeFormula = (formula: string) => formula.replace(/<(?!br\s*\/?>)/gi, "&lt;");

/** Searches only as far as the last end, so that many beginnings without an end cost no time. */
const escapeFormulas = (html: string) =>
  formulas.reduce((text, { end, whole }) => {
    const searched = text.lastIndexOf(end) + end.length;
    return text.slice(0, searched).replace(whole, escapeFormula) + text.slice(searched);
  }, html);

const QUOTED_OR_END = /"[^"]*"|'[^']*'|["'<>]/g;

/** Whether a ">" closes the tag whose name ends here, before another "<" outside quotes. */
function isClosed(html: string, nameEnd: number): boolean {
  QUOTED_OR_END.lastIndex = nameEnd;
  for (let found = QUOTED_OR_END.exec(html); found; found = QUOTED_OR_END.exec(html))
    if (found[0].length === 1) return found[0] === ">";
  return false;
}

/** A "<" with what makes it the beginning of a comment, a declaration or a tag. */
const SIGN = /<(?:(!--)|([!?][a-z[]|\/?[a-z][a-z\d:-]*(?=[\s/>])))?/gi;

/**
 * Writes each "<" that is text as an entity: those in formulas, and those that begin no well-formed tag. A formula
 * never reaches beyond an end tag, because the typesetter doesn't look for its end in another element either.
 */
export const escapeSigns = (html: string): string =>
  html
    .split(/(?=<\/[a-z])/i)
    .map(escapeFormulas)
    .join("")
    .replace(SIGN, (sign, comment, name, at, whole) =>
      comment || (name && isClosed(whole, at + sign.length)) ? sign : `&lt;${sign.slice(1)}`,
    );
