import { QN_TYPE } from "@/core/quiz";
import { isRecord, s3ToCdnUrlConverter, shuffleBySeed } from "@/core/utils";
import type { Choice } from "./models";
import { readList } from "./parse";

const toChoice = (choice: Record<string, unknown>, optionIndex: number): Choice => ({
  ...choice,
  option_text: s3ToCdnUrlConverter(choice.option_text as string),
  optionIndex,
});

/**
 * Parses the choices of a question. Drag-and-drop choices are never shuffled here, because the learner drags them
 * from a separate, shuffled list.
 */
export function GetChoices(text: unknown, isShuffled = false, seed = 0, questionType?: number): Choice[] {
  const choices = readList(text).filter(isRecord).map(toChoice);
  return isShuffled && questionType !== QN_TYPE.DRAG_AND_DROP_QUESTION
    ? shuffleBySeed(choices, seed)
    : choices;
}

export const getShuffledChoices = (choices: readonly Choice[], seed = 0): Choice[] =>
  shuffleBySeed(choices.map(toChoice), seed);
