/*
 * Turns a store action into the analytics events it causes. One table assigns a builder to each
 * reported action type; buildEvents looks up the builder, passes it the action without top-level
 * nulls together with the state, and evens out the result to a list. Nothing is dispatched or
 * stored here, so the same action and state can be tried in isolation.
 */
import { paymentActions } from "@/checkout";
import { appConfigApiActions, notifications } from "@/core/constants";
import { testActions, userActions } from "@/core/quiz";
import type { Action, ActionType } from "@/core/store";
import {
  courseCompletionActions,
  coursesActions,
  discussionActions,
  downloadActions,
  enrollmentActions,
} from "@/courses";
import { noteBookActions } from "@/discussions";
import { feedsActions, newsfeedActions } from "@/newsfeed";
import type { AnalyticsEvent } from "../events/record";
import { sendingActions } from "../sending/actions";
import * as commerce from "./commerce";
import * as learning from "./learning";
import * as social from "./social";
import type { Before, Builds } from "./state";

/**
 * Entries such as playerEvent("play_started") are called once, while the table is created, and
 * return the actual builder. The others are builders themselves. Where several types share one, as
 * with both download outcomes, it can tell them apart only by the action and state it receives.
 */
const builders: Builds = {
  [enrollmentActions.ENROLLMENT_SUCCESS]: commerce.trialEnrolled,
  [paymentActions.PAYMENT_VERIFY_SUCCESS]: commerce.paymentSucceeded,
  [paymentActions.ORDERS_API_SUCCESS]: commerce.paymentStarted,
  [paymentActions.CHECKOUT_COURSE_SUCCESS]: commerce.checkoutStarted,
  [sendingActions.PAYMENT_INITIATED]: commerce.paymentInitiated,
  [paymentActions.COUPON_API_SUCCESS]: commerce.couponTaken,
  [paymentActions.COUPON_API_FAILURE]: commerce.couponRefused,
  [userActions.MARK_QUESTION]: learning.questionEvent,
  [userActions.ANSWER_ADD_UPDATE]: learning.questionEvent,
  [userActions.USER_VISITED]: learning.questionEvent,
  [testActions.START_TEST_SUCCESS]: learning.testStarted,
  [testActions.TEST_SUBMIT_API_SUCCESS]: learning.testSubmitted,
  [testActions.TEST_PAUSE_SUCCESS]: learning.testPaused,
  [courseCompletionActions.MARK_LESSON_AS_COMPLETE_SUCCESS]: learning.lessonCompleted,
  [downloadActions.DOWNLOAD_SUCCESS]: learning.lessonDownloaded,
  [downloadActions.DOWNLOAD_FAILED]: learning.lessonDownloaded,
  [coursesActions.NOTIFY_ON_PLAYER_PLAY_INITIATED]: learning.playerEvent("play_started"),
  [coursesActions.NOTIFY_ON_PLAYER_ERROR_CAPTURED]: learning.playerEvent("play_failed"),
  [notifications.NEW_USER_LIKE_ADDED]: social.likeEvent("liked"),
  [notifications.USER_LIKE_REMOVED]: social.likeEvent("unliked"),
  [newsfeedActions.ADD_BOOKMARK_SUCCESS]: social.bookmarkEvent("bookmark_added"),
  [newsfeedActions.DELETE_BOOKMARK_SUCCESS]: social.bookmarkEvent("bookmark_deleted"),
  [feedsActions.FEEDS_ADD_BOOKMARK_SUCCESS]: social.bookmarkEvent("bookmark_added"),
  [feedsActions.FEEDS_DELETE_BOOKMARK_SUCCESS]: social.bookmarkEvent("bookmark_deleted"),
  [sendingActions.BOOKMARK_VISITED]: social.bookmarkVisited,
  [noteBookActions.ADD_NOTEBOOK_SUCCESS]: social.noteEvent("notes_added"),
  [noteBookActions.DELETE_NOTES_SUCCESS]: social.noteEvent("notes_deleted"),
  [discussionActions.POST_QUESTION_SUCCESS]: social.discussionEvent(
    "discussion_initiated",
    social.places.question,
  ),
  [discussionActions.POST_REPLY_SUCCESS]: social.discussionEvent("discussion_commented", social.places.reply),
  [discussionActions.DELETE_QUESTION_SUCCESS]: social.discussionEvent(
    "discussion_deleted",
    social.places.deleted,
  ),
  [discussionActions.DELETE_REPLY_SUCCESS]: social.discussionEvent(
    "discussion_comment_deleted",
    social.places.deletedReply,
  ),
  [notifications.USER_SIGNEDIN]: social.signedIn,
  [notifications.USER_SIGNEDOUT]: social.signedOut,
  [appConfigApiActions.CREATE_NEW_SESSION_ID]: social.sessionBegun,
};

/** Removes null values, such as an empty response, so that the defaults for missing values apply. */
function withoutNull<Told extends object>(action: Told): Told {
  // Works on a shallow copy, because other parts of the store receive the same action. Nulls
  // inside nested objects remain, so builders still have to expect them there.
  const full = { ...action };
  // Default values in destructuring apply to undefined but not to null. Without this step, `order:
  // null` would bypass the fallback in paymentSucceeded. Object.entries returns a separate list,
  // so deleting during the loop is harmless.
  for (const [member, value] of Object.entries(full))
    if (value === null) Reflect.deleteProperty(full, member);
  return full;
}

/**
 * The type parameter ties the builder to the action's own type, which a direct lookup in the table
 * would lose. Action types without an entry give undefined.
 */
const buildBy = <Type extends ActionType>(builds: Builds<Type>, action: Action<Type>, before: Before) =>
  builds[action.type]?.(withoutNull(action), before);

/**
 * Builders may return nothing, one event or several. Undefined becomes [[]] and flattens to an
 * empty list, one event becomes a list of one, and the pair from paymentSucceeded becomes a list
 * of two.
 */
export const buildEvents = (action: Action, before: Before): AnalyticsEvent[] =>
  [buildBy(builders, action, before) ?? []].flat();
