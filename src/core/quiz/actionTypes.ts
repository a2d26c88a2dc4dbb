// Analytics code depends on some of these action types and on their data, so neither may change.

/** Actions while a test is taken or its solutions are shown. */
export const testActions = Object.freeze({
  USER_IN_TESTPLAYER: "@test/userVisitedTestPlayer",
  CHANGE_TESTPLAYER_STATE: "@test/changeTestPlayerState",
  REQUESTING_DATA: "@test/gettingData",
  FETCHING_FAILED: "@test/gettingDataFailed",
  TEST_INFO_SUCCESS: "@test/getTestInfoSuccess",
  START_TEST_SUCCESS: "@test/startTestSuccess",
  QUESTIONS_API_SUCCESS: "@test/getQuestionSuccess",
  AUTOSAVE_FETCH_SUCCESS: "@test/getAutosavedAnswersSuccess",
  TEST_SUBMIT_REQUESTED: "@test/userRequestedForTestSubmit",
  TEST_SUBMIT_API_SUCCESS: "@test/submitTestSuccess",
  SOLUTION_API_SUCCESS: "@test/getSolutionSuccess",
  TEST_PAUSE_SUCCESS: "@test/testPauseSuccess",
  SET_SELECTED_SECTION_ORDER: "@test/seySelectedSectionOrder",
  HIDE_KEYBOARD: "@test/HIDE_KEYBOARD",
  TEST_PAUSE_REQUESTED: "@test/userRequestedForTestPAUSE",
  SET_NEXT_SCREEN_STATE: "@test/settingNextscreenState",
  UPDATE_REMAINING_DURATION: "@test/updateRemainingDuration",
  TEST_SUBMIT_REQUESTED_FOR_OFFLINE_QUIZ: "@test/userRequestedForTestSubmitForOfflineQuiz",
  SET_QUIZ_ACTION_IN_LESSON_PLAYER: "@test/changecurrentLessonPlayerQuizState",
  START_TEST_PLAYER_FROM_PLAYER: "@test/StartTestPlayerFromPlayer",
  SET_SELECTED_QUESTION: "@test/setSelectedQuestion",
  SET_IS_VIEWING_ANSWER_EXPLAINATION: "@test/setIsViewingAnswerExplaination",
  SIGNED_URL_FETCH_SUCCESS: "@test/setSignedUrl",
  RESET_SECTION_USER_ANSWERS: "@test/resetSectionUseranswers",
} as const);

export const userActions = Object.freeze({
  USER_RETRY: "@test/retryLastFetch",
  MARK_QUESTION: "@test/makedForReview",
  ANSWER_ADD_UPDATE: "@test/addUpdateAnswer",
  VIEW_SOLUTION: "@test/viewSolution",
  USER_VISITED: "@test/visitedQuestion",
} as const);

export const testResultActions = Object.freeze({
  TEST_RESULT_API_REQUEST: "@test/getTestResult",
  TEST_RESULT_API_FAILURE: "@test/getTestResultFailure",
  TEST_RESULT_API_SUCCESS: "@test/getTestResultSuccess",
  PERCENTILE_REQUEST: "@test/getPercentile",
  PERCENTILE_SUCCESS: "@test/getPercentileSuccess",
  PERCENTILE_FAILURE: "@test/getPercentileFailure",
  LEADERBOARD_API_REQUEST: "@test/getLeader",
  LEADERBOARD_API_FAILURE: "@test/getLeaderFailed",
  LEADERBOARD_API_SUCCESS: "@test/getLeaderSuccess",
  CONTENT_LEADERBOARD_API_REQUEST: "@test/getContentLeader",
  CONTENT_LEADERBOARD_API_FAILURE: "@test/getContentLeaderFailed",
  CONTENT_LEADERBOARD_API_SUCCESS: "@test/getContentLeaderSuccess",
  SECTION_COMPARISON_REQUEST: "@test/getComparison",
  SECTION_COMPARISON_FAILURE: "@test/getComparisonFailed",
  SECTION_COMPARISON_SUCCESS: "@test/getComparisonSuccess",
  CHANGE_SECTION: "@test/sectionalAnalytics/changeSection",
  SET_RESULT_TYPE: "@test/result/setResultType",
  SET_RESULT_INFO: "@test/result/setResultInfo",
  CHANGE_RESULT_TYPE: "@test/result/changeResultType",
  REVALUATION_API_REQUEST: "@test/applyRevaluation",
  REVALUATION_API_FAILURE: "@test/getRevaluationFailure",
  REVALUATION_API_SUCCESS: "@test/getRevaluationSuccess",
} as const);

/**
 * The failure type ends in "Failed", as for the leaderboards, and not in "Failure" as for the test
 * result. Code that handles several groups must therefore use these constants instead of adding an
 * ending to the request type.
 */
export const explanationAction = Object.freeze({
  EXPLANATION_API_REQUEST: "@test/getExplanation",
  EXPLANATION_API_FAILURE: "@test/getExplanationFailed",
  EXPLANATION_API_SUCCESS: "@test/getExplanationSuccess",
} as const);

/**
 * These strings differ from those of a single test's result by "SeriesAnalytics" in the middle, so
 * both groups can be in progress without one reducer case catching the other's actions. Each value
 * must stay unique among all action types, because reducers and the persist map tell actions apart
 * by this string alone.
 */
export const testSeriesAnalyticsAction = Object.freeze({
  TEST_SERIES_ANALYTICS_API_REQUEST: "@test/getTestSeriesAnalyticsResult",
  TEST_SERIES_ANALYTICS_API_FAILURE: "@test/getTestSeriesAnalyticsResultFailure",
  TEST_SERIES_ANALYTICS_API_SUCCESS: "@test/getTestSeriesAnalyticsResultSuccess",
} as const);

/** Actions for loading the lessons that supplement a test. */
export const supplementsAction = Object.freeze({
  SUPPLEMENTS_API_REQUEST: "@test/getSupplementsDetails",
  SUPPLEMENTS_API_SUCCESS: "@test/getSupplementsDetailsSuccess",
  SUPPLEMENTS_API_FAILURE: "@test/getSupplementsDetailsFailure",
} as const);
