import { readWritten } from "@/core/utils";

const formulas = [/\\\[.*?\\\]/g, /\\\(.*?\\\)/g, /\$\$.*?\$\$/g];

/** Question text for a one-line preview. Formulas can't be rendered there, so each one is replaced by a placeholder. */
export const questionText = (stored: string): string =>
  formulas.reduce((plain, formula) => plain.replace(formula, "<Math Equation...>"), readWritten(stored));
