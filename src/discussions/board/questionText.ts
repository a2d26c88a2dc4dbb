import { decodeServerData, StripHTML } from "@/core/utils";

const formulas = [/\\\[.*?\\\]/g, /\\\(.*?\\\)/g, /\$\$.*?\$\$/g];

/** A question in one line: formulas can't be drawn there. */
export function questionText(html: string): string {
  const text = decodeServerData(StripHTML(html)) ?? "";
  return formulas.reduce((plain, formula) => plain.replace(formula, "<Math Equation...>"), text);
}
