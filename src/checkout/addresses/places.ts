import { isRecord, safeJsonParse } from "@/core/utils";
import type { Place } from "../models/addresses";

export const nowhere: Place = { key: "", value: "" };

const textOf = (value: unknown): string => (typeof value === "string" ? value : "");

/** The country or state of an address, which holds it as text. */
export function readPlace(text: string | null | undefined): Place {
  const read = safeJsonParse(text);
  return isRecord(read) ? { key: textOf(read.key), value: textOf(read.value) } : nowhere;
}

export const writePlace = ({ key, value }: Place): string => JSON.stringify({ key, value });
