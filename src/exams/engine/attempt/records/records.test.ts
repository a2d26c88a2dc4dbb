/*
 * Checks the conversion of questions through the public Question function: the formats of the
 * correct answer, the average time and the order of the choices.
 */
import { QN_TYPE } from "@/core/quiz";
import type { QuestionAnswer } from "./answers";
import { Question } from "./question";

/**
 * Fills in the required id and position, so a test names just the fields it is about. The seed is
 * fixed to make shuffling repeatable.
 */
const ask = (sent: Partial<QuestionAnswer>, isShuffled = false, seed = 5) =>
  Question({ id: 7, position: 1, ...sent }, {}, isShuffled, seed);

test.each([
  ["a range", QN_TYPE.NUMERIC_QUESTION, "1_2_3", "1 to 2"],
  ["a number", QN_TYPE.NUMERIC_QUESTION, "7.25", 7.25],
  ["the index of a choice", QN_TYPE.MCQ_QUESTION, "2", 2],
  ["a map of rows", QN_TYPE.MULTI_SOURCE, '{"0":[1]}', { "0": [1] }],
  ["null for an invalid map", QN_TYPE.MULTI_SOURCE, "{", null],
  ["a text", QN_TYPE.FILL_QUESTION, " Moss ", " Moss "],
])("parses the correct answer as %s", (_, qtype, answer, held) => {
  // The invalid map is logged when it is parsed, which would clutter the test output.
  jest.spyOn(console, "log").mockImplementation();
  expect(ask({ qtype, answer }).answer).toEqual(held);
});

test("averages the time over the learners who answered, and returns 0 if there are none", () => {
  // 90 seconds divided by 4 learners is 22.5, which is rounded up.
  expect(ask({ time_taken: 90, no_of_corrects: 2, no_of_incorrects: 2 }).avgTimeTaken).toBe(23);
  expect(ask({ time_taken: 90 }).avgTimeTaken).toBe(0);
});

test("shuffles choices in the same order for the same seed, and keeps their original indices", () => {
  const choices = JSON.stringify("abcdefgh".split("").map((option_text) => ({ option_text })));
  const first = ask({ choices, qtype: QN_TYPE.MCQ_QUESTION }, true).choices;
  expect(ask({ choices, qtype: QN_TYPE.MCQ_QUESTION }, true).choices).toEqual(first);
  // Shows that shuffling took place. This depends on the seed, since a seed could also leave the
  // order unchanged.
  expect(first.map(({ optionIndex }) => optionIndex)).not.toEqual([0, 1, 2, 3, 4, 5, 6, 7]);
  // The index must still lead to the same letter in the original list.
  for (const { option_text, optionIndex } of first) expect("abcdefgh"[optionIndex]).toBe(option_text);
  const dragged = ask({ choices, qtype: QN_TYPE.DRAG_AND_DROP_QUESTION }, true);
  expect(dragged.choices.map(({ optionIndex }) => optionIndex)).toEqual([0, 1, 2, 3, 4, 5, 6, 7]);
  expect(dragged.shuffledChoices).toHaveLength(8);
});
