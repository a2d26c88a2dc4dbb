import { readWritten } from "@/core/utils";

const formulas = [/\\\[.*?\\\]/g, /\\\(.*?\\\)/g, /\$\$.*?\$\$/g];

/** Question text for a preview of one line, which can't render formulas. */
export const questionText = (stored: string): string =>
  formulas.reduce((plain, formula) => plain.replace(formula, "<Math Equation...>"), readWritten(stored));
