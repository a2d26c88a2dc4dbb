import { readWritten } from "@/core/utils";

const formulas = [/\\\[.*?\\\]/g, /\\\(.*?\\\)/g, /\$\$.*?\$\$/g];

/** A question in one line: formulas can't be drawn there. */
export const questionText = (stored: string): string =>
  formulas.reduce((plain, formula) => plain.replace(formula, "<Math Equation...>"), readWritten(stored));
