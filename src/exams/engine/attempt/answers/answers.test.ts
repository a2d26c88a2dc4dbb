/*
 * Tests how an input changes a stored answer, and when an answer counts as correct. The first two
 * tests call `updateMyAns` through a short helper, and the last one passes a fixed status to
 * `evaluateAnswer` and looks for the added flag.
 */
import { QN_TYPE as types } from "@/core/quiz";
import { evaluateAnswer } from "./evaluate";
import { updateMyAns } from "./update";

const update = (previous: unknown, input: unknown, qnType: number, isMultiAns = false) =>
  updateMyAns(previous, input, { qnType, isMultiAns });

test("updates the answer for each question type, and clears it again", () => {
  // Choices keep the order in which they were picked, hence [2, 0] and not [0, 2].
  const several = update([2], { index: 0, checked: true }, types.MCQ_QUESTION, true);
  expect(several).toEqual([2, 0]);
  expect(update([2], { index: 2, checked: false }, types.MCQ_QUESTION, true)).toBeNull();
  // Row a gets the same option again, which removes the row, while row b changes from 2 to 3.
  expect(update({ a: [1], b: [2] }, { index: { a: [1], b: [3] } }, types.MULTI_SOURCE)).toEqual({ b: [3] });
  // Option 4 moves from column 0 to column 1. Column 0 is then empty and disappears from the
  // answer.
  const moved = { parentOptionIndex: 1, selectedOptionIndex: 4, isAnswerSelected: true };
  expect(update({ 0: [4] }, moved, types.TWO_PART_ANALYSIS)).toEqual({ 1: [4] });
  // Clearing the last drop-down leaves an empty object, not null.
  const cleared = { dropdownIndex: "0", selectedOption: "unselected" };
  expect(update({ 0: [1] }, cleared, types.DROP_DOWN_QUESTION)).toEqual({});
  // The slot index also selects the entry in `answers`, so slot 1 gets 3 and not 5.
  const dropped = { index: 1, answers: [{ optionIndex: 5 }, { optionIndex: 3 }] };
  expect(update(null, dropped, types.DRAG_AND_DROP_QUESTION)).toEqual({ 1: [3] });
});

test.each([
  ["-", "-"],
  ["5.", "5."],
  ["12abc", "12abc"],
  ["abc", null],
  ["", null],
])('stores the numeric input "%s" as %s', (typed, kept) =>
  expect(update(null, typed, types.NUMERIC_QUESTION)).toBe(kept),
);

test.each([
  [types.MCQ_QUESTION, [2, 0], [0, 2], true, true],
  [types.MCQ_QUESTION, [0, 2, 3], [0, 2], true, false],
  [types.MCQ_QUESTION, 1, 1, false, true],
  [types.NUMERIC_QUESTION, "3.144", 3.14, false, true],
  [types.NUMERIC_QUESTION, "3.146", 3.14, false, false],
  [types.NUMERIC_QUESTION, "20", "10 to 20", false, true],
  [types.NUMERIC_QUESTION, "20.01", "10 to 20", false, false],
  [types.FILL_QUESTION, " MOSS ", "moss", false, true],
  [types.MULTI_SOURCE, { a: [1] }, { a: [1] }, false, false],
  [types.MCQ_QUESTION, null, 1, false, false],
])(
  "evaluates an answer of type %s: %j, where %j is correct",
  (qnType, answer, right, isMultiAns, isRight) => {
    // The casts allow objects with only the fields that the evaluation reads.
    const status = evaluateAnswer(
      { answer, questionStatus: 3 } as never,
      { qnType, answer: right, isMultiAns } as never,
    );
    // A correct answer turns 3 into 11, as 3 | 8 is 11. Otherwise the status stays 3.
    expect(status).toBe(isRight ? 11 : 3);
  },
);
