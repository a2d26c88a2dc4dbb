/*
 * Builds the absolute URLs of the learner and visitor requests from the configured base URL and a
 * versioned path. They are computed once, when the module is loaded, so a later change of `urls`
 * has no effect on them. `ATTACHMENT_URL` is the exception to the common base: it comes from
 * `PRE_SIGNED_URL`.
 */
import { urls } from "@/core/constants";

/**
 * Joins the two parts without adding or removing a slash, so each path has to begin with one. The
 * end of a path matters as well: an id such as 42 can directly follow `/learner/v17/courses/`,
 * while after `/learner/v4/stats` the caller has to supply the slash.
 */
const at = (path: string) => `${urls.API_BASE_URL}${path}`;

/** URLs of the requests about products. Ids are appended to the path. */
export const API_URLS = Object.freeze({
  COURSE_URL: at("/learner/v17/courses/"),
  COURSE_DETAILS_AND_ACCESS_API: at("/learner/v17/courses/"),
  LESSON_ACCESS_API: at("/learner/v17/courses/content_access"),
  SUBSCRIPTION_ACCESS_API: at("/learner/v11/subscriptions/fetch_access_details"),
  SEO_TITLE_TO_ID_URL: at("/learner/v17/courses/course_ids"),
  LIVE_URL: at("/learner/v9/live_lessons.html"),
  CHAT_TOKEN_URL: at("/learner/v9/live_lessons"),
  REGISTER_ZOOM: at("/learner/v9/live_lessons/register"),
  LIVE_CLASS_ATTENDANCE_URL: at("/learner/v9/live_class_attendance"),
  UPDATE_LEADERBOARD: at("/learner/v1/batch/update_leaderboard"),
  STATS_URL: at("/learner/v4/stats"),
  AUTHOR_URL: at("/learner/v4/teachers"),
  FAQ_URL: at("/learner/v4/faqs"),
  REVIEW_URL: at("/learner/v6/reviews"),
  CERTIFICATE_URL: at("/learner/v8/certificates"),
  CERTIFICATE_URL_UPLOAD: at("/learner/v1/user_certificate"),
  RECENTLY_ADDED_LESSON: at("/learner/v1/lessons/recent_published_lessons"),
  LESSON_SIGNED_URL: at("/learner/v1/lessons/signed_url"),
  PRODUCT_PRICING_URL: at("/learner/v1/product_pricings/default_product_pricings"),
  DISCUSSION_BOARD: at("/learner/v6/discussion_boards"),
  DISCUSSION_COMMENTS: at("/learner/v4/comments"),
  COURSE_LESSON_URL: at("/learner/v2/lessons"),
  ALERT_URL: at("/learner/v5/alerts"),
  SEGMENT_URL: at("/learner/v11/segment"),
  BATCH_DASHBOARD: at("/learner/v1/batch/dashboard"),
  BATCH_VISITOR_DASHBOARD: at("/visitor/v1/batch/dashboard"),
  BATCH_SCHEDULE: at("/learner/v1/batch/schedule"),
  BATCH_VISITOR_SCHEDULE: at("/visitor/v1/batch/schedule"),
  BATCH_MEMBERS: at("/learner/v1/batch"),
  BATCH_LEADERBOARD: at("/learner/v1/batch/leaderboard"),
  UPDATE_LAST_SYNC_DATE: at("/learner/v1/batch/update_event_sync_time"),
  BATCH_LEARNER_ACHIEVEMENTS: at("/learner/v1/batch/achievements"),
  /** Base URL of the service that signs URLs. */
  ATTACHMENT_URL: `${urls.PRE_SIGNED_URL}/`,
});
