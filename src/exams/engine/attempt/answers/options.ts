/*
 * Choice answers are a number or a list, and the other formats are records with a list for each
 * column, row or slot. An answer of another shape is read as having no selection.
 */
import { MCQ_LABEL } from "@/core/quiz";
import { isRecord } from "@/core/utils";
import { leadingInteger } from "../records/parse";

// The functions in this file compare an option with the learner's answer and with the correct answer, to decide how the
// option is shown.

const isIn = (answer: unknown, option: number): boolean =>
  (Array.isArray(answer) ? answer : typeof answer === "number" ? [answer] : []).some(
    (one) => leadingInteger(one) === option,
  );

export function getMCQAns(given: unknown, right: unknown, isMultiAns: boolean | number, option: number) {
  const selectState = isMultiAns ? isIn(given, option) : given === option;
  const isCorrect = isMultiAns ? isIn(right, option) : right === option;
  // Also true for an option that is neither selected nor correct.
  return { selectState, isCorrect, resultCorrect: selectState === isCorrect };
}

/**
 * Falls back to an empty list, so callers can search the result without checking it.
 */
const listAt = (answer: unknown, key: string | number): unknown[] => {
  const list = isRecord(answer) ? answer[key] : undefined;
  return Array.isArray(list) ? list : [];
};
const isEmpty = (answer: unknown) => !isRecord(answer) || Object.keys(answer).length === 0;

/**
 * Marks the correct option even if the learner gave no answer, unlike the two functions below.
 */
export const getTwoPartAns = (given: unknown, right: unknown, option: unknown, column: string | number) => ({
  selectState: listAt(given, column).includes(option),
  isCorrectAns: listAt(right, column).includes(option),
});

/**
 * Only the last entry of a row counts as selected. The length check matters if `option` is
 * undefined, which `at(-1)` also returns for an empty list.
 */
export const getMultiSourceAns = (given: unknown, right: unknown, option: unknown, row: string | number) => ({
  selectState: listAt(given, row).at(-1) === option && listAt(given, row).length > 0,
  isCorrectAns: !isEmpty(given) && listAt(right, row).includes(option),
});

/**
 * Here the correct answer is judged by its last entry too: of [5, 3], only 3 is marked.
 */
export const getDragAndDropAns = (
  given: unknown,
  right: unknown,
  option: unknown,
  slot: string | number,
) => ({
  selectState: listAt(given, slot).length > 0 && listAt(given, slot).at(-1) === option,
  isCorrectAns: !isEmpty(given) && listAt(right, slot).length > 0 && listAt(right, slot).at(-1) === option,
});

/**
 * The list is empty if `selected` isn't among the options.
 */
export const getOptionsArray = (options: readonly number[], selected: number, labelType: number): string[] =>
  options.filter((option) => option === selected).map((option) => MCQ_LABEL[labelType]?.[option] ?? "");

/**
 * Zero, an empty string and an empty object all count as answered.
 */
export const checkIfAnswered = (answer: unknown): boolean => answer !== null && answer !== undefined;
