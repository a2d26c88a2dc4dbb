import type { ValueOf } from "@/core/constants";

/**
 * State of an attempt, which the server sends as the `status` of a "user quiz". `FRESH_QUIZ` means that there is no
 * attempt.
 */
export const quizSubmissionStatus = Object.freeze({
  FRESH_QUIZ: 0,
  INPROGRESS_QUIZ: 1,
  SUBMITTED_QUIZ: 2,
  ABORTED_QUIZ: 3, // left unfinished; its answers are restored when the learner continues it
  SUBMITTED_AFTER_TIMEUP: 4,
} as const);
export type QuizSubmissionStatus = ValueOf<typeof quizSubmissionStatus>;

/** Placeholder for the marks of an answer that a person still has to grade. */
export const EVALUATING_MARK = -999;

/** Whether a test opens for taking or for reading its solutions. */
export const QUIZ_MODE = Object.freeze({ TAKE_MODE: 0, SOLUTION_MODE: 1 } as const);
export type QuizMode = ValueOf<typeof QUIZ_MODE>;

/** The attempt whose result or solutions are shown. */
export const RESULT_TYPE = Object.freeze({ FIRST: 1, LATEST: 2, INVALID: 100 } as const);
export type ResultType = ValueOf<typeof RESULT_TYPE>;

export const testExitType = Object.freeze({ NONE: 0, EXIT_BACK: 1, SUBMISSION_DONE: 2 } as const);
export type TestExitType = ValueOf<typeof testExitType>;

/** What the lesson player shows for a quiz inside a lesson. */
export const LESSON_PLAYER_QUIZ_STATE = Object.freeze({
  IDLE: 0,
  TAKING_QUIZ: 1,
  VIEW_SOLUTION: 2,
  VIEW_RESULT: 3,
} as const);
export type LessonPlayerQuizState = ValueOf<typeof LESSON_PLAYER_QUIZ_STATE>;
