import { GSTIN_FORMAT, PAN_FORMAT } from "@/core/constants";

const isWhole = (format: RegExp, length: number, text?: string | null): boolean =>
  text?.length === length && format.test(text.trim());

/** Whether a text has the form of India's personal tax number. */
export const isValidPan = (text?: string | null): boolean => isWhole(PAN_FORMAT, 10, text);

/** Whether a text has the form of India's number for companies that pay GST. */
export const isValidGstin = (text?: string | null): boolean => isWhole(GSTIN_FORMAT, 15, text);
