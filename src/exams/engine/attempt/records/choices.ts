import { QN_TYPE } from "@/core/quiz";
import { isRecord, s3ToCdnUrlConverter, shuffleBySeed } from "@/core/utils";
import type { Choice } from "./models";
import { readList } from "./parse";

const toChoice = (choice: Record<string, unknown>, optionIndex: number): Choice => ({
  ...choice,
  option_text: s3ToCdnUrlConverter(choice.option_text as string),
  optionIndex,
});

/** The choices of a question. What is dragged stays in the server's order, and is offered from a list of its own. */
export function GetChoices(text: unknown, isShuffled = false, seed = 0, questionType?: number): Choice[] {
  const choices = readList(text).filter(isRecord).map(toChoice);
  return isShuffled && questionType !== QN_TYPE.DRAG_AND_DROP_QUESTION
    ? shuffleBySeed(choices, seed)
    : choices;
}

export const getShuffledChoices = (choices: readonly Choice[], seed = 0): Choice[] =>
  shuffleBySeed(choices.map(toChoice), seed);
