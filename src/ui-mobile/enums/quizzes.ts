import type { Lookup, ValueOf } from "./table";

/** The learner's latest submission of a quiz; `ABORTED_QUIZ` is what tests call `TIMEUP`. */
export const QuizSubmissionStatus = Object.freeze({
  FRESH_QUIZ: 0,
  INPROGRESS_QUIZ: 1,
  SUBMITTED_QUIZ: 2,
  ABORTED_QUIZ: 3,
  SUBMITTED_AFTER_TIMEUP: 4,
} as const);
export type QuizSubmissionStatus = ValueOf<typeof QuizSubmissionStatus>;

/** Whether a quiz opens for taking or for reading its solutions. */
export const QUIZ_MODE = Object.freeze({
  TAKE_MOD: 0,
  SOLUTION_MODE: 1,
} as const);

export const QuizMode = Object.freeze({
  ONLINE: 0,
  OFFLINE: 1,
} as const);
export type QuizMode = ValueOf<typeof QuizMode>;

/** State bits of one question for one learner. */
export const QUIZ_USER_ACTION = Object.freeze({
  NOT_VISITED: 0,
  VISITED: 1,
  ANSWERED: 2,
  MARKED: 4,
  CORRECT: 8,
  PARTIALLY_CORRECT: 16,
} as const);
export type QuizUserAction = ValueOf<typeof QUIZ_USER_ACTION>;

export const ANSWER_STATUS = Object.freeze({
  CORRECT: "correct",
  INCORRECT: "incorrect",
  SKIPPED: "skipped",
  PARTIALLY_CORRECT: "partialCorrect",
} as const);
export type AnswerStatus = ValueOf<typeof ANSWER_STATUS>;

/** Outcome of a question in the solution view. */
export const solutionStat = Object.freeze({
  POSITIVE: "positive",
  NEGATIVE: "negative",
  SKIPPED: "skipped",
  PARTIALLY_CORRECT: "partialCorrect",
} as const);
export type SolutionStat = ValueOf<typeof solutionStat>;

/** What the solutions of a test are filtered by. */
export const FILTER_TYPE = Object.freeze({
  SECTIONS: 1,
  TOPICS: 2,
  DIFFICULTY: 3,
  ANSWER_TYPE: 4,
} as const);
export type FilterType = ValueOf<typeof FILTER_TYPE>;

/** State of an attempt that a person grades. */
export const OfflineQuizEvaluationStatus = Object.freeze({
  UNASSIGNED: 0,
  ASSIGNED_AND_IN_PROGRESS: 1,
  EVALUATION_COMPLETED: 2,
  REVALUATION: 3,
  EVALUATION_FAILED: 4,
} as const);
export type OfflineQuizEvaluationStatus = ValueOf<typeof OfflineQuizEvaluationStatus>;

export const onlineQuizEvaluationStatus = OfflineQuizEvaluationStatus;

/** Whether a test's result can be shown. */
export const RESULT_STATUS = Object.freeze({
  AVAILABLE: 0,
  EVALUATING: 1,
  NOT_ANOUNCED: 2,
} as const);
export type ResultStatus = ValueOf<typeof RESULT_STATUS>;

export const COMPARISON_STATE = Object.freeze({
  TOPIC: 1,
  DIFFICULTY: 2,
  SCORE_AND_TIME: 3,
} as const);
export type ComparisonState = ValueOf<typeof COMPARISON_STATE>;

/** Label of a daily quiz's difficulty, shown as it stands. */
export const QuizDifficultyLevel: Lookup<number, string> = Object.freeze({
  1: "Easy",
  2: "Medium",
  3: "Intense",
});
