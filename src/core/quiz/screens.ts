import type { ValueOf } from "@/core/constants";

/** The step of a test that the learner has reached. */
export const testPlayerState = Object.freeze({
  INITIAL: 0,
  PRACTICE_QUIZ_INSTRUCTION: 0,
  INSTRUCTION: 1,
  SECTION_SELECTION: 2,
  GET_USER_STATUS: 3, // starts or resumes the attempt
  GETTING_QUESTIONS: 4,
  RESTORE_AUTOSAVES: 5,
  TAKING_QUIZ: 6,
  SUBMITTING: 7,
  VIEWING_ANSWERS: 11,
  PAUSE_INITIATED: 12,
  FETCH_SIGNED_URL: 13, // for saving the answers
  ACKNOWLEDGEMENT_SCREEN: 14,
  INVALID_STATE: 100,
} as const);
export type TestPlayerState = ValueOf<typeof testPlayerState>;

/** Message that is shown while a step is loading. The numbers differ from those of `testPlayerState`. */
export const fetchMessage = Object.freeze({
  INITIAL: 1,
  INSTRUCTION: 2,
  SECTION_SELECTION: 3,
  GET_USER_STATUS: 4,
  GETTING_QUESTIONS: 5,
  RESTORE_AUTOSAVES: 6,
  TAKING_QUIZ: 7,
  SUBMITTING: 8,
  TIME_OVER_SUBMIT: 9,
  VIEWING_ANSWERS: 10,
  LOADING_QUIZ: 11,
  INVALID_STATE: 12,
  AUTOSAVE_INITIATING: 13,
} as const);
export type FetchMessage = ValueOf<typeof fetchMessage>;

export const quizplayerScreenState = Object.freeze({
  TAKING_QUIZ: 1,
  SUMBIT_CONFIRMATION: 2,
  ANSWER_EXPLAINATION: 3,
  ALL_QUESTION: 4,
  INSTRUCTION: 5,
  KESTRA_REVIEW_SCREEN: 6,
  SECTION_INSTRUTION: 7,
  END_OF_SECTION: 8,
} as const);

export const kestraReviewType = Object.freeze({
  ALL_QUESTION: 1,
  MARK_QUESTION: 2,
  UNANSWERED_QUESTION: 3,
} as const);

export const TEST_TEMPLATES = Object.freeze({ MIN_WIDTH: 850 } as const);

/** Prefix for the names of the instruction tabs, if a test has several. */
export const MULTI_INSTRUCTION_TAB = "Multi_ITab_";
