import { type Lookup, twoWay, type ValueOf } from "./table";

export {
  LESSON_PLAYER_QUIZ_STATE,
  type LessonPlayerQuizState,
  RESULT_TYPE,
  type ResultType,
} from "@/core/quiz";

export const MockTestStatus = Object.freeze({
  UNPUBLISHED: 1,
  PUBLISHED: 2,
  COMINGSOON: 3,
  SCHEDULED: 4,
  EXPIRED: 5,
  INVALID: 100,
} as const);
export type MockTestStatus = ValueOf<typeof MockTestStatus>;

export const mockTestStatus = twoWay(MockTestStatus);

/** State of the learner's latest attempt at a test. */
export const TestSubmittedStatus = Object.freeze({
  NOT_ATTEMPTED: 0,
  IN_PROGRESS: 1,
  SUBMITTED: 2,
  TIMEUP: 3,
  SUBMITTED_AFTER_TIMEUP: 4,
  INVALID: 100,
} as const);
export type TestSubmittedStatus = ValueOf<typeof TestSubmittedStatus>;

export const testSubmittedStatus = twoWay(TestSubmittedStatus);

/** Whether the reports for a set of tests are available and, if they aren't, the reason. */
export const SetReportAndCompletionStatus = twoWay({
  NOT_AVAILABLE: 0,
  NOT_AVAILABLE_NOT_ATTEMPTED: 1,
  NOT_AVAILABLE_PAUSED: 2,
  NOT_AVAILABLE_EXPIRED: 3,
  NOT_AVAILABLE_UPCOMING: 4,
  IN_EVALUATION_SUBMITTED: 5,
  REPORTS_AVAILABLE_COMPLETED: 6,
  ALL_REPORTS_AVAILABLE: 7,
});
export type SetReportAndCompletionStatus = Extract<ValueOf<typeof SetReportAndCompletionStatus>, number>;

/** What the learner can do with a test in a test series. */
export const TestSeriesHandlerStatus = Object.freeze({
  SCHEDULED: "SCHEDULED",
  CLOSED: "CLOSED",
  COMING_SOON: "COMING_SOON",
  TAKE_QUIZ: "TAKE_QUIZ",
  CONTINUE_QUIZ: "CONTINUE_QUIZ",
} as const);
export type TestSeriesHandlerStatus = ValueOf<typeof TestSeriesHandlerStatus>;

export const TestDifficultyLevel = Object.freeze({
  EASY: 1,
  MEDIUM: 2,
  HARD: 3,
  INVALID: 100,
} as const);
export type TestDifficultyLevel = ValueOf<typeof TestDifficultyLevel>;

export const CodeChallengeStatus = Object.freeze({
  UNPUBLISHED: "unpublished",
  PUBLISHED: "published",
} as const);
export type CodeChallengeStatus = ValueOf<typeof CodeChallengeStatus>;

export const CodeSubmittedStatus = Object.freeze({
  NOT_ATTEMPTED: "not_attempted",
  STARTED: "started",
  SUBMITTED: "submitted",
} as const);
export type CodeSubmittedStatus = ValueOf<typeof CodeSubmittedStatus>;

/** Text keys for the button of a quiz card, by the status of the latest attempt. */
export const SUBMISSION_STATUS: Lookup<number, string> = Object.freeze({
  0: "takeQuiz",
  1: "continueQuiz",
  2: "submittedQuiz",
  3: "continueQuiz",
  4: "submittedQuiz",
});
