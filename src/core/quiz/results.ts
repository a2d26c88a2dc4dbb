import type { ValueOf } from "@/core/constants";

export const RESULT_STATUS = Object.freeze({ AVAILABLE: 0, EVALUATING: 1, NOT_ANOUNCED: 2 } as const);

/**
 * State of a test's result. It changes to `REVALUATION` when the learner requests a re-evaluation, even if the request
 * fails.
 */
export const TEST_REPORT_STATE = Object.freeze({ TEST_RESULT: 0, REVALUATION: 1 } as const);

/** Steps of loading the comparison between the learner's result and other learners' results in a section of a test. */
export const comparisonFetchState = Object.freeze({
  IDLE: 0,
  SET_RESULT_TYPE: 1,
  CHANGE_SECTION: 2,
  SEC_COMPARISON_FETCH: 3,
} as const);
export type ComparisonFetchState = ValueOf<typeof comparisonFetchState>;

/**
 * The scores by which a course's leaderboard ranks the learners. The server sends the key, such as
 * "ONLY_QUIZ", in a course's `leader_board_status`, but expects the number in requests.
 */
export const leaderBoardType = Object.freeze({
  DISABLED: 0,
  ONLY_QUIZ: 1,
  ONLY_ASSIGNMENT: 2,
  BOTH: 3,
} as const);
export type LeaderBoardType = ValueOf<typeof leaderBoardType>;

/** Percentages of a section's marks. Above `EXCELLENT`, the section is a strength, below `POOR` a weakness. */
export const TopicAnalytics = Object.freeze({ EXCELLENT: 75, POOR: 25 } as const);

export const COMPARISON_STATE = Object.freeze({ TOPIC: 1, DIFFICULTY: 2, SCORE_AND_TIME: 3 } as const);

/** What the solutions of a test are filtered by. */
export const FILTER_TYPE = Object.freeze({ SECTIONS: 1, TOPICS: 2, DIFFICULTY: 3, ANSWER_TYPE: 4 } as const);

export const OFFLINE_QUIZ_FILTER_TYPES = Object.freeze({ ALL: 0, CORRECT: 1, INCORRECT: 2 } as const);
export const OFFLINE_QUIZ_DATA = Object.freeze({ SECTIONS: 1, QUESTIONS: 2 } as const);
export const QUESTION_NUMBER_IN_ARRAY = Object.freeze({ MAX: 9, MIN: 0 } as const);

/** Name of the group that contains the questions without a tag. */
export const OTHERS_TAGS_KEY = "Others";
