import type { ValueOf } from "@/core/constants";

/** Question types. The server sends them as a question's `qtype`. */
export const QN_TYPE = Object.freeze({
  MCQ_QUESTION: 1, // several options can be chosen if the question's `multi_answer` is set
  NUMERIC_QUESTION: 2,
  SUBJECTIVE_QUESTION: 3,
  FEEDBACK_QUESTION: 4,
  FILL_QUESTION: 5,
  MULTI_SOURCE: 6, // a table; the learner chooses one option in each row
  TWO_PART_ANALYSIS: 7, // a table; the learner assigns options to labelled columns
  MULTIPLE_DROPDOWN: 8,
  MCQ_V2_QUESTION: 9, // handled like MCQ_QUESTION
  DROP_DOWN_QUESTION: 10, // handled like MULTIPLE_DROPDOWN
  DRAG_AND_DROP_QUESTION: 11,
} as const);

/** Difficulty of a question. The server sends it as the question's `level`. */
export const DIFFICULTY_LEVEL = Object.freeze({
  EASY: 1,
  MEDIUM: 2,
  INTENSE: 3,
} as const);

/** The labels of a question's first ten options, by the quiz's `option_label`. */
export const MCQ_LABEL: Readonly<Record<number, readonly string[] | undefined>> = Object.freeze({
  1: "ABCDEFGHIJ".split(""),
  2: "abcdefghij".split(""),
  3: "1 2 3 4 5 6 7 8 9 10".split(" "),
  4: "i ii iii iv v vi vii viii ix x".split(" "),
});

/** Bits of an answer's `questionStatus`, which is exchanged with the server. */
export const QUIZ_USER_ACTION = Object.freeze({
  NOT_VISITED: 0,
  VISITED: 1,
  ANSWERED: 2,
  MARKED: 4,
  CORRECT: 8,
  PARTIALLY_CORRECT: 16, // only the server sets this bit
} as const);

/** How the question overview shows a question during the test. */
export const questionStat = Object.freeze({
  NOT_VISITED: "notVisited",
  ANSWERED: "answered",
  UNANSWERED_MARKED: "unansweredMarked",
  ANSWERED_MARKED: "answeredMarked",
  VISITED: "visited",
  SKIPPED: "skipped",
} as const);
export type QuestionStat = ValueOf<typeof questionStat>;

/** Outcome of a question in the solution view. */
export const solutionStat = Object.freeze({
  POSITIVE: "positive",
  NEGATIVE: "negative",
  SKIPPED: "skipped",
  PARTIALLY_CORRECT: "partialCorrect",
} as const);
export type SolutionStat = ValueOf<typeof solutionStat>;

export const answerStatus = Object.freeze({
  CORRECT: 0,
  IN_CORRECT: 1,
  SKIPPED: 2,
  PARTIALLY_CORRECT: 3,
} as const);

/** Value of the option that clears the choice in a drop-down. */
export const MULTI_DROPDOWN_UNSELECTED = "unselected";

/** Prefix of the placeholders for drop-downs in a question's text, such as "{fib-dropdown-7}". */
export const FIB_CONST = "fib-dropdown-";
