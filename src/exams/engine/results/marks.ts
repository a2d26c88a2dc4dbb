import { QUIZ_USER_ACTION as bits } from "@/core/quiz";
import { parseStringToFloat } from "@/core/utils";
import { readRecord } from "../attempt/records/parse";
import type { GivenAnswer, GivenAnswers } from "./models";

export type Outcome = "correct" | "wrong" | "skipped";

/** Whether an answer is correct, wrong or skipped. Partially correct answers count as correct. */
export function outcomeOf({ questionStatus: status = 0 }: GivenAnswer): Outcome {
  if (status & (bits.CORRECT | bits.PARTIALLY_CORRECT)) return "correct";
  return status & bits.ANSWERED ? "wrong" : "skipped";
}

/** Parses a number and rounds it to two decimals. Missing or invalid values are 0. */
export const toMark = (value: unknown): number => parseStringToFloat(value as string) || 0;

/** If the answers can't be parsed, throws an error, so that the report doesn't show an attempt without any marks. */
export function readAnswers(text?: string | null): GivenAnswers | undefined {
  if (!text) return undefined;
  const answers = readRecord(text);
  if (!answers && text !== "null") throw new Error("The answers of an attempt can't be read");
  return (answers ?? {}) as GivenAnswers;
}
