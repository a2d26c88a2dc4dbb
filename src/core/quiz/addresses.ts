import { urls } from "@/core/constants";

const api = urls.API_BASE_URL;

export const TEST_APIS = Object.freeze({
  TEST_INFO_API: `${api}/learner/v8/quiz`,
  USER_QUIZ_API: `${api}/learner/v12/user_quiz`,
  /** A path below `GET_CDN_API_URL()`, because the CDN serves the questions. */
  QUESTIONS_API: "learner/v12/questions",
  QUESTION_CONTENTS: `${api}/learner/v6/question_contents`,
  QUESTION_REPORT_API: `${api}/learner/v8/question_report`,
  EXPLANATION_API: `${api}/learner/v8/question_contents`,
} as const);

export const testResultApis = Object.freeze({
  QUIZ_REPORT_API: `${api}/learner/v8/quiz_report`,
  LEADERBOARD_API: `${api}/learner/v8/leaderboard`,
  CONTENT_LEADERBOARD_API: `${api}/learner/v1/content_leader_boards`,
  COMPARISON_STAT_API: `${api}/learner/v9/comparison_stat`,
  PERCENTILE_API: `${api}/learner/v8/my_percentile`,
  TEST_SERIES_ANALYTICS_API: `${api}/learner/v8/test_series_stats`,
  SUPPLEMENTS_API: `${api}/learner/v1/lessons`,
} as const);

/** URL of the service that returns a signed URL for saving a test's answers. */
export const PRE_SIGNED_URL = urls.PRE_SIGNED_URL;
