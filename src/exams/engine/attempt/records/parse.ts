import { isRecord, type PlainRecord, safeJsonParse } from "@/core/utils";

/** Texts that hold no JSON, or nothing of the wanted shape, count as missing. */
const read = (text: unknown): unknown => (typeof text === "string" && text ? safeJsonParse(text) : undefined);

export function readRecord(text: unknown): PlainRecord | null {
  const value = read(text);
  return isRecord(value) ? value : null;
}

export function readList(text: unknown): unknown[] {
  const value = read(text);
  return Array.isArray(value) ? value : [];
}

/** What a text begins with, as a whole or a decimal number; NaN without one. */
export const leadingInteger = (value: unknown): number => Number.parseInt(String(value), 10);
export const leadingNumber = (value: unknown): number => Number.parseFloat(String(value));
