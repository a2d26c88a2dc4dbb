import type { Lookup, ValueOf } from "./table";

export {
  COMPARISON_STATE,
  FILTER_TYPE,
  QUIZ_USER_ACTION,
  RESULT_STATUS,
  type SolutionStat,
  solutionStat,
} from "@/core/quiz";

/** Whether a quiz is opened for taking it or for reading its solutions. */
export const QUIZ_MODE = Object.freeze({
  TAKE_MOD: 0,
  SOLUTION_MODE: 1,
} as const);

export const QuizMode = Object.freeze({
  ONLINE: 0,
  OFFLINE: 1,
} as const);
export type QuizMode = ValueOf<typeof QuizMode>;

export const ANSWER_STATUS = Object.freeze({
  CORRECT: "correct",
  INCORRECT: "incorrect",
  SKIPPED: "skipped",
  PARTIALLY_CORRECT: "partialCorrect",
} as const);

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

/** Labels for the difficulty of a daily quiz. They aren't translated. */
export const QuizDifficultyLevel: Lookup<number, string> = Object.freeze({
  1: "Easy",
  2: "Medium",
  3: "Intense",
});
