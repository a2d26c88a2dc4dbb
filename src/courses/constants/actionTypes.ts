// Other features and the analytics depend on the spelling of these action types.

export const coursesActions = Object.freeze({
  COURSES_FETCH: "@courses/productsFetch",
  COURSES_FETCH_SUCCESS: "@courses/productsFetchSuccess",
  COURSES_FETCH_FAILED: "@courses/productsFetchFailed",
  COURSE_FETCH: "@courses/courseFetch",
  COURSE_FETCH_SUCCESS: "@courses/courseFetchSuccess",
  COURSE_FETCH_FAILED: "@courses/courseFetchFailed",
  COURSE_ACCESS_DATA_FETCH: "@courses/courseAccessDataFetch",
  COURSE_ACCESS_DATA_FETCH_SUCCESS: "@courses/courseAccessDataFetchSuccess",
  COURSE_ACCESS_DATA_FETCH_FAILED: "@courses/courseAccessDataFetchFailed",
  RESTORE_COURSE_DETAILS_FROM_CACHE: "@courses/restoreCourseDetailsFromCache",
  COURSES_RESTORE_FROM_CACHE_SUCCESS: "@courses/restoreFromCacheSuccess",
  SET_CURRENT_ACCESSING_LESSON: "@courses/setCurrentAccessingLesson",
  LESSON_CHANGED: "@courses/lessonChanged",
  GET_ID_FOR_SEO_TITLE: "@courses/getIdForSeoTitle",
  GET_ID_FOR_SEO_TITLE_SUCCESS: "@courses/getIdForSeoTitleSuccess",
  GET_ID_FOR_SEO_TITLE_FAILED: "@courses/getIdForSeoTitleFailed",
  UPDATE_PROMO_VIDEO_TIMESTAMP: "@courses/updatePromoVideoTimeStatmp",
  SET_LIVE_LESSON_ATTENDANCE: "@course/setLiveLessonAttendance",
  NOTIFY_ON_PLAYER_ERROR_CAPTURED: "@course/notifyOnPlayerError",
  NOTIFY_ON_PLAYER_PLAY_INITIATED: "@course/notifyOnPlayerPlayInitiated",
  UPDATE_CURRENT_LESSON_STATE: "@course/updateLessonData",
  GET_LIVE_LESSON_DETAILS: "@course/getLiveLessonDetails",
  GET_LIVE_LESSON_DETAILS_SUCCESS: "@course/getLiveLessonDetailsSuccess",
  GET_LIVE_LESSON_DETAILS_FAILED: "@course/getLiveLessonDetailsFailed",
  CONTENT_ACCESS_FETCH: "@course/contentAccessFetch",
  CONTENT_ACCESS_FETCH_SUCCESS: "@course/contentAccessFetchSuccess",
  CONTENT_ACCESS_FETCH_FAILED: "@course/contentAccessFetchFailed",
  RECENTLY_ADDED_LESSONS_FETCH: "@courses/recentlyAddedLessonsFetch",
  RECENTLY_ADDED_LESSONS_FETCH_SUCCESS: "@courses/recentlyAddedLessonsFetchSuccess",
  RECENTLY_ADDED_LESSONS_FETCH_FAILED: "@courses/recentlyAddedLessonsFetchFailed",
  UPDATE_LEADER_BOARD: "@courses/updateleaderBoard",
  UPDATE_LEADER_BOARD_SUCCESS: "@courses/updateleaderBoardSuccess",
  UPDATE_LEADER_BOARD_FAILED: "@courses/updateleaderBoardFailed",
  UPDATE_JOIN_LINK_TIMER: "@courses/updateJoinLinkTimer",
} as const);

/**
 * Types for reading lesson completion and for changing it. `MARK_LESSON_AS_COMPLETE_KEPT` and
 * `SEND_UNSENT_COMPLETIONS` drive the retries in `unsentCompletionsBundle`: the first sets `isDue`
 * and copies the action's `now` to `triedAt`, the second clears `isDue` and leaves `triedAt` as it
 * was. An action of the first type must therefore carry `now`, because a missing time makes the
 * comparison with `RETRY` false. With `now` at 100000, the next attempt is possible from 160000
 * on. The literal type of `SEND_UNSENT_COMPLETIONS` also lets it serve as a computed key in
 * `StoreMessages`.
 */
export const courseCompletionActions = Object.freeze({
  GET_COURSE_COMPLETION_STATS: "@courses/getCourseCompletionStats",
  GET_COURSE_COMPLETION_STATS_SUCCESS: "@courses/getCourseCompletionStatsSuccess",
  GET_COURSE_COMPLETION_STATS_FAILED: "@courses/getCourseCompletionStatsFailed",
  MARK_LESSON_AS_COMPLETE: "@courses/markLessonAsComplete",
  MARK_LESSON_AS_COMPLETE_FAILED: "@courses/markLessonAsCompleteFailed",
  MARK_LESSON_AS_COMPLETE_SUCCESS: "@courses/markLessonAsCompleteSuccess",
  MARK_LESSON_AS_COMPLETE_KEPT: "@courses/markLessonAsCompleteKept",
  SEND_UNSENT_COMPLETIONS: "@courses/sendUnsentCompletions",
  MARK_LESSON_AS_INCOMPLETE: "@courses/markLessonAsIncomplete",
  MARK_LESSON_AS_INCOMPLETE_FAILED: "@courses/markLessonAsIncompleteFailed",
  MARK_LESSON_AS_INCOMPLETE_SUCCESS: "@courses/markLessonAsIncompleteSuccess",
  RESTORE_STATS_FROM_PERSIST: "@courses/restoreStatsFromPersist",
} as const);

/** Actions for enrolment without a payment. */
export const enrollmentActions = Object.freeze({
  ENROLLMENT_SUCCESS: "@courses/enrollmentSuccess",
  ENROLLMENT_FAILED: "@courses/enrollmentFailed",
  ENROLLMENT_REQUEST: "@courses/enrollmentRequest",
  SET_USER_ENROLL_ACTION: "@courses/setUserEnrollAction",
  UNSET_USER_ENROLL_ACTION: "@courses/unsetUserEnrollAction",
} as const);

/**
 * The keys and their strings use different words: `ATTACHMENT_API_REQUEST` ends in `Fetch`, and
 * `ATTACHMENT_API_FAILURE` ends in `Failed`. Whoever looks for one of these actions in a log has
 * to search for the string, not the key. Freezing is shallow, but that is enough here, because the
 * values are plain strings.
 */
export const attachmentApiActions = Object.freeze({
  ATTACHMENT_API_REQUEST: "@courses/attachmentApiFetch",
  ATTACHMENT_API_FAILURE: "@courses/attachmentApiFailed",
  ATTACHMENT_API_SUCCESS: "@courses/attachmentApiSuccess",
  ATTACHMENT_API_RESET: "@courses/attachmentApiReset",
} as const);

/**
 * `index.ts` re-exports this group with `export *`, so its name has to stay unique among the files
 * of constants, and importers must use exactly this spelling. Renaming the export is a change of
 * code that the type checker can follow, whereas a changed string also affects whoever compares
 * the text itself.
 */
export const authourApiAtions = Object.freeze({
  AUTHOR_API_REQUEST: "@courses/authorApiFetch",
  AUTHOR_API_FAILURE: "@courses/authorApiFailed",
  AUTHOR_API_SUCCESS: "@courses/authorApiSuccess",
  AUTHOR_RESTORE_FROM_CACHE: "@courses/authorApiCacheRestore",
} as const);

export const certificateApiActions = Object.freeze({
  CERTIFICATE_API_REQUEST: "@courses/certificateApiFetch",
  CERTIFICATE_API_FAILURE: "@courses/certificateApiFailed",
  CERTIFICATE_API_SUCCESS: "@courses/certificateApiSuccess",
  CERTIFICATE_UPLOAD_URL_API_REQUEST: "@courses/certificateUploadUrlApiFetch",
  CERTIFICATE_UPLOAD_URL_API_FAILURE: "@courses/certificateUploadUrlApiFailed",
  CERTIFICATE_UPLOAD_URL_API_SUCCESS: "@courses/certificateUploadUrlApiSuccess",
  RESTORE_CERTIFICATE_DETAILS_FROM_CACHE: "@courses/restoreCertificateDetailsFromCache",
} as const);

/**
 * These strings are built like those of `authourApiAtions`, and only the part `faq` or `author`
 * after the slash tells them apart. A reducer also gets actions that other bundles dispatch, as
 * the one for unsent completions shows with `network_actions.ONLINE`. Two groups with an equal
 * string would therefore trigger each other's cases.
 */
export const faqApiAtions = Object.freeze({
  FAQ_API_REQUEST: "@courses/faqApiFetch",
  FAQ_API_FAILURE: "@courses/faqApiFailed",
  FAQ_API_SUCCESS: "@courses/faqApiSuccess",
  FAQ_RESTORE_FROM_CACHE: "@courses/faqApiCacheRestore",
} as const);

/**
 * `FETCH_MORE_REVIEW_API_SUCCESS` differs from `REVIEW_API_SUCCESS`, so that a reducer can tell
 * further reviews from a first result. It has no request or failure type of its own. Updating,
 * adding and deleting have a single type each, so these types alone don't tell whether a request
 * has started, succeeded or failed.
 */
export const reviewApiAtions = Object.freeze({
  REVIEW_API_REQUEST: "@courses/reviewApiFetch",
  REVIEW_API_FAILURE: "@courses/reviewApiFailed",
  REVIEW_API_SUCCESS: "@courses/reviewApiSuccess",
  FETCH_MORE_REVIEW_API_SUCCESS: "@courses/fetchMoreReviewApiSuccess",
  UPDATE_REVIEW_API: "@courses/updateReviewApi",
  ADD_REVIEW_API: "@courses/addReviewApi",
  REVIEW_RESTORE_FROM_CACHE: "@courses/reviewApiCacheRestore",
  DELETE_REVIEW_API: "@courses/deleteReviewApi",
} as const);

/**
 * Restoring has a start, a success and a failure here, while the groups for authors, FAQs and
 * reviews have a single type for restoring from the cache. The failure string ends in `Failure`,
 * not in `Failed` as in many other groups, so a check for the ending `Failed` would miss it.
 */
export const RESUME_MEDIA_ACTIONS = Object.freeze({
  RESTORE_RESUME_MEDIA_DATA: "@courses/restoreResumeMediaData",
  RESTORE_RESUME_MEDIA_DATA_SUCCESS: "@courses/restoreResumeMediaDataSuccess",
  RESTORE_RESUME_MEDIA_DATA_FAILURE: "@courses/restoreResumeMediaDataFailure",
} as const);

/** Actions for questions about lessons, and for replies to them. */
export const discussionActions = Object.freeze({
  DISCUSSION_FETCH: "@courses/discussionFetch",
  DISCUSSION_FETCH_SUCCESS: "@courses/discussionFetchSuccess",
  DISCUSSION_FETCH_FAILED: "@courses/discussionFetchFailed",
  POST_QUESTION: "@courses/postQuestion",
  POST_QUESTION_SUCCESS: "@courses/postQuestionSuccess",
  POST_QUESTION_FAILED: "@courses/postQuestionFailed",
  EDIT_QUESTION: "@courses/editQuestion",
  EDIT_QUESTION_SUCCESS: "@courses/editQuestionSuccess",
  EDIT_QUESTION_FAILED: "@courses/editQuestionFailed",
  DELETE_QUESTION: "@courses/deleteQuestion",
  DELETE_QUESTION_SUCCESS: "@courses/deleteQuestionSuccess",
  DELETE_QUESTION_FAILED: "@courses/deleteQuestionFailed",
  POST_REPLY: "@courses/postReply",
  POST_REPLY_SUCCESS: "@courses/postReplySuccess",
  POST_REPLY_FAILED: "@courses/postReplyFailed",
  EDIT_REPLY: "@courses/editReply",
  EDIT_REPLY_SUCCESS: "@courses/editReplySuccess",
  EDIT_REPLY_FAILED: "@courses/editReplyFailed",
  DELETE_REPLY: "@courses/deleteReply",
  DELETE_REPLY_SUCCESS: "@courses/deleteReplySuccess",
  DELETE_REPLY_FAILED: "@courses/deleteReplyFailed",
  COURSE_LESSON_FETCH: "@courses/courseLessonFetch",
  COURSE_LESSON_FETCH_SUCCESS: "@courses/courseLessonFetchSuccess",
  COURSE_LESSON_FETCH_FAILED: "@courses/courseLessonFetchFailed",
} as const);

export const downloadActions = Object.freeze({
  QUEUE_DOWNLOAD: "@courses/queueDownload",
  DOWNLOAD_SUCCESS: "@courses/downloadSuccess",
  DOWNLOAD_FAILED: "@courses/downloadFailed",
  DOWNLOAD_STARTED: "@courses/downloadStarted",
  DOWNLOAD_PROGRESS: "@courses/downloadProgress",
  DELETE_DOWNLOAD: "@courses/deleteDownload",
  CANCEL_DOWNLOAD: "@courses/cancelDownload",
  START_DOWNLOAD: "@courses/startDownload",
  CLEAR_INVALID_DOWNLOADS: "@courses/clearInvalidDownloads",
  RESTORE_DATA_FROM_CACHE: "@courses/restoreDownloadDataFromCache",
  INIT_WITH_RESTORED_DATA: "@courses/initWithRestoredData",
  REATTACHING_TO_EXISTING_DOWNLOADS: "@courses/reattachToDownloads",
  REATTACH_TO_DOWNLOADS_COMPLETED: "@courses/reattachToDownloadsCompleted",
  RESTART_TOP_DOWNLOAD_IN_Q: "@courses/restartTopDownloadInQ",
  SCAN_FOR_DOWNLOADS: "@courses/scanForDownloads",
  SCAN_DOWNLOADS_COMPLETED: "@courses/scanDownloadsCompleted",
  RESYNC_DOWNLOADS: "@courses/resyncDownloads",
  UPDATE_INTERCHECK_TIME: "@courses/updateIntercheckTime",
  CLEANUP_HANGED_DOWNLOADS: "@courses/cleanupHangedDownloads",
  CLEAR_DOWNLOADER_ERROR: "@courses/clearDownloaderError",
} as const);

/**
 * The string for restoring from the cache has a capital letter after the slash, unlike the other
 * two. Comparisons of strings are case-sensitive, so code that writes the text out instead of
 * using the constant must keep the capital `P`.
 */
export const pricingActions = Object.freeze({
  SET_PRICING_MODEL: "@courses/setPricingModel",
  UPDATE_PRICING_MODEL: "@courses/updatePricingModel",
  RESTORE_PRICING_MODEL_FROM_CACHE: "@courses/PricingModelRestoreFromCache",
} as const);

/** Action for storing the price plan that the learner chose. */
export const variablePricingActions = Object.freeze({
  SET_VARIABLE_PRICING: "@courses/setVariablePricing",
} as const);

/** A segment is a part of the school's audience that the learner chooses, such as an exam or a year. */
export const segmentActions = Object.freeze({
  SEGMENT_API_REQUEST: "@courses/segmentApiRequest",
  SEGMENT_API_SUCCESS: "@courses/segmentApiSuccess",
  SEGMENT_API_FAILURE: "@courses/segmentApiFailure",
  SET_SEGMENT_REQUEST: "@courses/setSegmentRequest",
  SET_SEGMENT_SUCCESS: "@courses/setSegmentSuccess",
  SET_SEGMENT_FAILURE: "@courses/setSegmentFailure",
  REMOVE_SEGMENT_REQUEST: "@courses/removeSegmentRequest",
  REMOVE_SEGMENT_SUCCESS: "@courses/removeSegmentSuccess",
  REMOVE_SEGMENT_FAILURE: "@courses/removeSegmentFailure",
  SET_CURRENT_SEGMENT: "@courses/setCurrentSegment",
  FETCH_SEGMENT_PRODUCTS: "@courses/fetchSegmentProducts",
  SET_SEGMENT_DETAILS_PATH: "@courses/setCurrentSegmentPath",
} as const);

/** Actions for alerts about upcoming live events. */
export const alertApiActions = Object.freeze({
  ALERT_API_REQUEST: "@courses/alertApiFetch",
  ALERT_API_FAILURE: "@courses/alertApiFailed",
  ALERT_API_SUCCESS: "@courses/alertApiSuccess",
  FETCH_ACTUAL_ALERTS_IDS: "@alerts/fetchActualAlertIds",
  FETCH_ACTUAL_ALERTS_IDS_SUCCESS: "@alerts/fetchActualAlertIdsSuccess",
  FETCH_ACTUAL_ALERTS_IDS_FAILED: "@alerts/fetchActualAlertIdsFailed",
} as const);

export const batchApiActions = Object.freeze({
  BATCH_DASHBOARD_API_REQUEST: "@batch/dashboardFetch",
  BATCH_DASHBOARD_API_FAILED: "@batch/dashboardFetchFailed",
  BATCH_DASHBOARD_API_SUCCESS: "@batch/dashboardFetchSuccess",
  BATCH_SCHEDULE_API_REQUEST: "@batch/scheduleFetch",
  BATCH_SCHEDULE_API_FAILED: "@batch/scheduleFetchFailed",
  BATCH_SCHEDULE_API_SUCCESS: "@batch/scheduleFetchSuccess",
  BATCH_MEMBERS_API_REQUEST: "@batch/membersFetch",
  BATCH_MEMBERS_API_FAILED: "@batch/membersFetchFailed",
  BATCH_MEMBERS_API_SUCCESS: "@batch/membersFetchSuccess",
  UPDATE_LAST_SYNC_DATE_REQUEST: "@batch/syncDateFetch",
  UPDATE_LAST_SYNC_DATE_SUCCESS: "@batch/syncDateSuccess",
  UPDATE_LAST_SYNC_DATE_FAILED: "@batch/syncDateFailed",
  BATCH_LEADERBOARD_API_REQUEST: "@batch/leaderboardFetch",
  BATCH_LEADERBOARD_API_FAILED: "@batch/leaderboardFetchFailed",
  BATCH_LEADERBOARD_API_SUCCESS: "@batch/leaderboardFetchSuccess",
  LEARNER_ACHIEVEMENTS_API_REQUEST: "@batch/learnerAchievementsFetch",
  LEARNER_ACHIEVEMENTS_API_SUCCESS: "@batch/learnerAchievementsSuccess",
  LEARNER_ACHIEVEMENTS_API_FAILED: "@batch/learnerAchievementsFailed",
} as const);

export const recentsBundleAction = Object.freeze({
  UPDATE_RECENT_COURSES_REQUEST: "@recents/updateRecentCoursesRequest",
  UPDATE_RECENT_COURSES_SUCCESS: "@recents/updateRecentCoursesSuccess",
  UPDATE_RECENT_COURSES_FAILURE: "@recents/updateRecentCoursesFailure",
} as const);

/** Action for rating a lesson. */
export const feedbackApiActions = Object.freeze({
  UPDATE_FEEDBACK_SUCCESS: "@courses/updateLessonFeedbackSuccess",
} as const);

export const courseAnalyticsActions = Object.freeze({
  COURSE_TIME_CONSUMED: "@courseAnalytics/courseTimeConsumed",
} as const);

/**
 * The value has a literal type instead of `string`, so a `switch` over a union of actions can
 * narrow to the matching one. The requests for a learner's achievements in a batch are separate
 * types, in `batchApiActions`.
 */
export const achievementsActions = Object.freeze({
  ACHIEVEMENT_TRACKED: "@achievements/achievementTracked",
} as const);
