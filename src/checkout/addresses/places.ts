import { isRecord, safeJsonParse } from "@/core/utils";
import type { Place } from "../models/addresses";

export const nowhere: Place = { key: "", value: "" };

const textOf = (value: unknown): string => (typeof value === "string" ? value : "");

/** Parses an address's country or state. Each of them is stored as JSON text. */
export function readPlace(text: string | null | undefined): Place {
  const read = safeJsonParse(text);
  return isRecord(read) ? { key: textOf(read.key), value: textOf(read.value) } : nowhere;
}

export const writePlace = ({ key, value }: Place): string => JSON.stringify({ key, value });
