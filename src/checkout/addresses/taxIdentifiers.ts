import { GSTIN_FORMAT, PAN_FORMAT } from "@/core/constants";

const isWhole = (format: RegExp, length: number, text?: string | null): boolean =>
  text?.length === length && format.test(text.trim());

/** Whether a text has the format of an Indian personal tax number (PAN). */
export const isValidPan = (text?: string | null): boolean => isWhole(PAN_FORMAT, 10, text);

/** Whether a text has the format of an Indian company's tax number (GSTIN). */
export const isValidGstin = (text?: string | null): boolean => isWhole(GSTIN_FORMAT, 15, text);
