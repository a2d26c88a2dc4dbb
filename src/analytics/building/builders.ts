import { notifications } from "@/core/constants";
import { userActions } from "@/core/quiz";
import type { Action } from "@/core/store";
import type { AnalyticsEvent } from "../events/record";
import * as commerce from "./commerce";
import * as learning from "./learning";
import * as social from "./social";
import type { Build, Known } from "./state";

/** What is told of which action. Actions of rooms further down are known by their names alone. */
const builders: Record<string, Build> = {
  "@courses/enrollmentSuccess": commerce.trialEnrolled,
  PAYMENT_VERIFY_SUCCESS: commerce.paymentSucceeded,
  ORDERS_API_SUCCESS: commerce.paymentStarted,
  CHECKOUT_COURSE_SUCCESS: commerce.checkoutStarted,
  "@tavoAnalytics/paymentInitiatedEvent": commerce.paymentInitiated,
  COUPON_API_SUCCESS: commerce.couponTaken,
  COUPON_API_FAILURE: commerce.couponRefused,
  [userActions.MARK_QUESTION]: learning.questionEvent,
  [userActions.ANSWER_ADD_UPDATE]: learning.questionEvent,
  [userActions.USER_VISITED]: learning.questionEvent,
  "@test/startTestSuccess": learning.testStarted,
  "@test/submitTestSuccess": learning.testSubmitted,
  "@test/testPauseSuccess": learning.testPaused,
  "@courses/markLessonAsCompleteSuccess": learning.lessonCompleted,
  "@courses/downloadSuccess": learning.lessonDownloaded,
  "@courses/downloadFailed": learning.lessonDownloaded,
  "@course/notifyOnPlayerPlayInitiated": learning.playerEvent("play_started"),
  "@course/notifyOnPlayerError": learning.playerEvent("play_failed"),
  [notifications.NEW_USER_LIKE_ADDED]: social.likeEvent("liked"),
  [notifications.USER_LIKE_REMOVED]: social.likeEvent("unliked"),
  "@newsfeed/addBookmarkSuccess": social.bookmarkEvent("bookmark_added"),
  "@newsfeed/deleteBookmarkSuccess": social.bookmarkEvent("bookmark_deleted"),
  "@feeds/feedsAddBookmarkSuccess": social.bookmarkEvent("bookmark_added"),
  "@feeds/feedsDeleteBookmarkSuccess": social.bookmarkEvent("bookmark_deleted"),
  "@tavoAnalytics/pageVisitEvent": social.bookmarkVisited,
  "@noteBook/addNotesSuccess": social.noteEvent("notes_added"),
  "@noteBook/deleteNotesSuccess": social.noteEvent("notes_deleted"),
  "@courses/postQuestionSuccess": social.discussionEvent("discussion_initiated", social.places.question),
  "@courses/postReplySuccess": social.discussionEvent("discussion_commented", social.places.reply),
  "@courses/deleteQuestionSuccess": social.discussionEvent("discussion_deleted", social.places.deleted),
  "@courses/deleteReplySuccess": social.discussionEvent(
    "discussion_comment_deleted",
    social.places.deletedReply,
  ),
  [notifications.USER_SIGNEDIN]: social.signedIn,
  [notifications.USER_SIGNEDOUT]: social.signedOut,
  "@userAndSchool/createNewSessionId": social.sessionBegun,
};

/** An answer may be empty; what is missing then has the values of what is missing. */
const withoutNull = (action: Action) =>
  Object.fromEntries(Object.entries(action).filter(([, value]) => value !== null));

/** The events that an action makes, seen from the state before it. */
export function buildEvents(action: Action, before: unknown): AnalyticsEvent[] {
  const build = Object.hasOwn(builders, action.type) ? builders[action.type] : undefined;
  const built = build?.(withoutNull(action) as never, before as Known) as
    | AnalyticsEvent
    | AnalyticsEvent[]
    | undefined;
  return built ? [built].flat() : [];
}
