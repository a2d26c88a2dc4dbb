import { readWritten } from "@/core/utils";

const formulas = [/\\\[.*?\\\]/g, /\\\(.*?\\\)/g, /\$\$.*?\$\$/g];

/** Question text for a one-line preview. The preview can't render formulas, so a placeholder replaces each formula. */
export const questionText = (stored: string): string =>
  formulas.reduce((plain, formula) => plain.replace(formula, "<Math Equation...>"), readWritten(stored));
