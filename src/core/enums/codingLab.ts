/*
 * Fixed values for the coding lab: operation states, submission results, difficulty levels and
 * language labels. A result key from the server goes through `CODE_RESULT_ENUM` to become one of
 * the texts in `CODE_SUBMISSION_STATUS`, so a text is changed in one place.
 */
import type { Lookup } from "./table";

export const kodraLabStates = Object.freeze({
  INITIAL: 0,
  FETCH_CODE_CHALLENGE_INSTRUCTION: 1,
  FETCH_CODE_CHALLENGE_DETAILS: 2,
  TAKE_CODE_CHALLENGE: 3,
  FETCH_USER_CODE_SUBMISSION_DETAILS: 4,
  SUBMIT_CODE_CHALLENGE: 5,
  RUN_CODE_CHALLENGE: 6,
} as const);

/**
 * These texts can't be derived from the server's keys: "time_exceeded" becomes "time limit
 * exceeded", and "pending" becomes "pending evaluation".
 */
export const CODE_SUBMISSION_STATUS = Object.freeze({
  COMPILE_ERROR: "compile error",
  RUNTIME_ERROR: "runtime error",
  WRONG_ANSWER: "wrong answer",
  PARTIALLY_CORRECT: "partially correct",
  CORRECT: "correct",
  TIME_EXCEEDED: "time limit exceeded",
  PENDING_EVALUATION: "pending evaluation",
} as const);

/** Result texts by the server's result key. */
export const CODE_RESULT_ENUM: Lookup<string, string> = Object.freeze({
  compile_error: CODE_SUBMISSION_STATUS.COMPILE_ERROR,
  runtime_error: CODE_SUBMISSION_STATUS.RUNTIME_ERROR,
  wrong_answer: CODE_SUBMISSION_STATUS.WRONG_ANSWER,
  partially_correct: CODE_SUBMISSION_STATUS.PARTIALLY_CORRECT,
  correct: CODE_SUBMISSION_STATUS.CORRECT,
  time_exceeded: CODE_SUBMISSION_STATUS.TIME_EXCEEDED,
  pending: CODE_SUBMISSION_STATUS.PENDING_EVALUATION,
});

export const CODE_CHALLENGE_DIFFICULTY_LEVEL = Object.freeze({
  EASY: "easy",
  MEDIUM: "medium",
  HARD: "hard",
} as const);

/**
 * The same three levels as numbers. `EASY` is 0 and therefore falsy, so a truthiness check would
 * treat it as missing.
 */
export const DIFFICULTY_LEVEL_ENUMS = Object.freeze({
  EASY: 0,
  MEDIUM: 1,
  HARD: 2,
} as const);

/**
 * Labels by lower-case language id; an id that isn't listed yields undefined.
 */
export const CODING_LANGUAGE: Lookup<string, string> = Object.freeze({
  javascript: "Javascript",
  cpp: "C++",
  c: "C",
  java: "Java",
  python: "Python",
});

export const KODRA_LAB_PAGES = Object.freeze({
  VIEW_RESULT: "view-result",
} as const);
