import { isRecord, type PlainRecord, safeJsonParse } from "@/core/utils";

/** Undefined if the text isn't valid JSON. */
const read = (text: unknown): unknown => (typeof text === "string" && text ? safeJsonParse(text) : undefined);

export function readRecord(text: unknown): PlainRecord | null {
  const value = read(text);
  return isRecord(value) ? value : null;
}

export function readList(text: unknown): unknown[] {
  const value = read(text);
  return Array.isArray(value) ? value : [];
}

/** Parses the number at the beginning of a text. NaN if the text doesn't begin with a number. */
export const leadingInteger = (value: unknown): number => Number.parseInt(String(value), 10);
export const leadingNumber = (value: unknown): number => Number.parseFloat(String(value));
