import { QUIZ_USER_ACTION as bits } from "@/core/quiz";
import { parseStringToFloat } from "@/core/utils";
import { readRecord } from "../attempt/records/parse";
import type { GivenAnswer, GivenAnswers } from "./models";

export type Outcome = "correct" | "wrong" | "skipped";

/** Partly right counts as right. */
export function outcomeOf({ questionStatus: status = 0 }: GivenAnswer): Outcome {
  if (status & (bits.CORRECT | bits.PARTIALLY_CORRECT)) return "correct";
  return status & bits.ANSWERED ? "wrong" : "skipped";
}

/** With two decimals; nothing where there is none. */
export const toMark = (value: unknown): number => parseStringToFloat(value as string) || 0;

/** Answers that were sent but can't be read would give every learner no marks at all. */
export function readAnswers(text?: string | null): GivenAnswers | undefined {
  if (!text) return undefined;
  const answers = readRecord(text);
  if (!answers && text !== "null") throw new Error("The answers of an attempt can't be read");
  return (answers ?? {}) as GivenAnswers;
}
