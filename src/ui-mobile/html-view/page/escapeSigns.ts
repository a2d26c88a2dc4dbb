/** The end marker of each kind of formula, and a pattern for the whole formula. */
const formulas = [
  { end: "\\)", whole: /\\\([\s\S]*?\\\)/g },
  { end: "\\]", whole: /\\\[[\s\S]*?\\\]/g },
  { end: "$$", whole: /\$\$[\s\S]*?\$\$/g },
];

/** A line break within a formula is written as `<br>`, or as `<div>` by the Enter key, so these tags are kept. */
const escapeFormula = (formula: string) => formula.replace(/<(?!(?:br\s*\/?|div)>)/gi, "&lt;");

/**
 * Escapes each "<" in the formulas of a text. There can't be a formula after the last end marker, so the rest
 * of the text isn't searched. With many start markers in the rest, the search would be slow.
 */
const escapeFormulas = (html: string) =>
  formulas.reduce((text, { end, whole }) => {
    const searched = text.lastIndexOf(end) + end.length;
    return text.slice(0, searched).replace(whole, escapeFormula) + text.slice(searched);
  }, html);

const QUOTED_OR_END = /"[^"]*"|'[^']*'|["'<>]/g;

/**
 * Whether the tag whose name ends at `nameEnd` is closed: outside of quotes, the next ">" must come before the next
 * "<".
 */
function isClosed(html: string, nameEnd: number): boolean {
  QUOTED_OR_END.lastIndex = nameEnd;
  for (let found = QUOTED_OR_END.exec(html); found; found = QUOTED_OR_END.exec(html))
    if (found[0].length === 1) return found[0] === ">";
  return false;
}

/** Matches each "<", together with the following characters if they start a comment, a declaration or a tag. */
const SIGN = /<(?:(!--)|([!?][a-z[]|\/?[a-z][a-z\d:-]*(?=[\s/>])))?/gi;

/**
 * Escapes each "<" that is part of the text: every "<" in a formula, and every "<" that doesn't start a well-formed
 * tag. The text is split at each end tag before it is searched for formulas, because MathJax ignores formulas that span
 * several elements.
 */
export const escapeSigns = (html: string): string =>
  html
    .split(/(?=<\/[a-z])/i)
    .map(escapeFormulas)
    .join("")
    .replace(SIGN, (sign, comment, name, at, whole) =>
      comment || (name && isClosed(whole, at + sign.length)) ? sign : `&lt;${sign.slice(1)}`,
    );
