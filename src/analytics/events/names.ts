/** All event names that the server knows. */
export type EventName =
  | ("active" | "login" | "logout" | "signup")
  | ("page_visit" | "time_spent")
  | ("play_failed" | "play_started" | "watch_time" | "lesson_completed" | "offline_download")
  | ("test_paused" | "test_resumed" | "test_started" | "test_submitted")
  | ("question_answered" | "question_marked_for_review" | "question_skipped")
  | ("payment_checkout_started" | "payment_initiated" | "payment_started" | "payment_success")
  | ("coupon_applied_failed" | "coupon_applied_success")
  | ("product_paid_enrolled" | "product_trial_enrolled")
  | (
      | "liked"
      | "unliked"
      | "bookmark_added"
      | "bookmark_deleted"
      | "bookmark_visited"
      | "notes_added"
      | "notes_deleted"
    )
  | ("discussion_commented" | "discussion_comment_deleted" | "discussion_deleted" | "discussion_initiated");

/**
 * Product types in events. Other values of the server's `course_type` are sent unchanged. `OTHERS` stands
 * for an unknown type.
 */
export const productTypes = Object.freeze({
  COURSE: 1,
  MOCK_TEST: 2,
  BUNDLE: 3,
  COMMUNITY: 7,
  NEWS_FEED: 8,
  OTHERS: 100,
} as const);

export const accessTypes = Object.freeze({ TRIAL: 1, PAID: 2, FREE: 3, VISITED: 4 } as const);
export const orderStatus = Object.freeze({ COMPLETED: 1, PENDING: 2 } as const);
export const downloadResults = Object.freeze({ SUCCESS: 0, FAILED: 1, ERROR: 100 } as const);
export const signupTypes = Object.freeze({
  EMAIL: 1,
  USERNAME: 2,
  GOOGLE: 3,
  FACEBOOK: 4,
  APPLE: 5,
  INVALID: 100,
} as const);
export const signupSources = Object.freeze({ REFERRAL: 1, SELFSIGNUP: 3 } as const);

export const UNAVAILABLE = "unavailable";

/** Times in milliseconds, and counts of events. */
export const limits = Object.freeze({
  /** Milliseconds for which watch time and page visits are collected before they are queued for sending. */
  GATHERING: 180_000,
  /** Milliseconds after which a page visit is deleted if its product is still unknown. */
  LONGEST_VISIT: 151_200_000,
  RETRY: 180_000,
  BATCH: 20,
  QUEUE: 250,
  /** Maximum number of events that wait to be sent. Older events are deleted. */
  HELD: 1000,
  /** Milliseconds between two updates of the time that the learner has spent on the open page. */
  VISIT_STEP: 30_000,
} as const);
