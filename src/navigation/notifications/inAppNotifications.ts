/*
 * Defines the state of the in-app notifications, the rules for which list a screen needs, and the
 * reducer that moves the state between idle, loading, success and failure. The idle status means
 * that a fetch is due. Each fetch records its request id, and a response counts only if it carries
 * that id. Navigation and clearing the cache make the list due through `due`, which waits for a
 * pending request, while signing in or out starts again from the initial state.
 */
import {
  apiErrorCodes,
  type FetchStatus,
  fetchStatus,
  navigatorScreens,
  notifications,
} from "@/core/constants";

type Id = number | string;

export interface InAppNotificationsDetails {
  id: Id;
  title: string | null;
  description: string | null;
  deepLinkUrl: string | null;
  image: string | null;
  createdAt: string | null;
}

export interface InAppNotificationError {
  message: string | null;
  /**
   * Holds the code for an unknown error before the first failure too, so `fetchStatus` tells
   * whether a request has failed.
   */
  code: number;
}

export interface InAppNotifications {
  /**
   * Keeps the order of the response. `byIds` can't do this, because JavaScript objects list
   * integer-like keys in ascending order.
   */
  allIds: Id[];
  byIds: Record<Id, InAppNotificationsDetails>;
}

export interface InAppNotificationsData {
  fetchStatus: FetchStatus;
  error: InAppNotificationError;
  /** The learner's last look, in the platform's form; null before the first since the app started. */
  userVisitedTS: string | null;
  /** The look before that one: what came later is new to the learner. */
  previousVisitTS: string | null;
  notifications: InAppNotifications;
  /**
   * The number as the server sent it, which can be above `MAX_NOTIFICATION_COUNT`. The reducer
   * doesn't cap it.
   */
  latestCount: number;
  /** The fetch under way. */
  requestId: number | null;
  /** The fetch under way asks for what is no longer wanted; another has to follow. */
  isOutdated: boolean;
  /** The learner looked while the list was on its way, so nothing in it counts as unread. */
  isSeen: boolean;
}

export const inAppNotificationActions = Object.freeze({
  APP_NOTIFICATION_API_FETCH: "@inAppNotifications/notificationFetch",
  APP_NOTIFICATION_API_SUCCESS: "@inAppNotifications/notificationSuccess",
  APP_NOTIFICATION_API_FAILURE: "@inAppNotifications/notificationFailure",
  USER_LAST_VISITED_TS: "@inAppNotifications/notificationLastActiveTs",
  CLEAR_NOTIFICATION_COUNT: "@inAppNotifications/notificationCount",
  UPDATE_USER_LAST_VISITED_TS: "@inAppNotifications/updateUserLastVisitedTs",
} as const);

export const RESOURCE_TYPE = Object.freeze({ GENERAL: 0, BATCH: 1 } as const);
export const MAX_NOTIFICATION_COUNT = 20;
const ZERO_NOTIFICATIONS_COUNT = 0;

/**
 * Starts as idle, so the first fetch is due without any event.
 */
export const initialNotifications: InAppNotificationsData = {
  fetchStatus: fetchStatus.IDLE,
  error: { message: null, code: apiErrorCodes.UNKNOWN_ERROR },
  userVisitedTS: null,
  previousVisitTS: null,
  notifications: { allIds: [], byIds: {} },
  latestCount: ZERO_NOTIFICATIONS_COUNT,
  requestId: null,
  isOutdated: false,
  isSeen: false,
};

/**
 * Opening or leaving one of these screens makes the list due.
 */
const refetchScreens: readonly (string | null)[] = [
  navigatorScreens.BATCH_DASHBOARD,
  navigatorScreens.BATCH_SCHEDULE,
  navigatorScreens.BATCH_CONTENT,
  navigatorScreens.BATCH_DISCUSSION_CIRCLE,
  navigatorScreens.BATCH_ABOUT,
  navigatorScreens.BATCH_ANNOUNCEMENT,
  navigatorScreens.BATCH_RATING_REVIEW,
  navigatorScreens.IN_APP_NOTIFICATIONS,
];
/**
 * The last two screens need the batch's list but don't cause a new fetch when they are opened or
 * left.
 */
const batchScreens: readonly (string | null)[] = [
  ...refetchScreens.filter((screen) => screen !== navigatorScreens.IN_APP_NOTIFICATIONS),
  navigatorScreens.BATCH_MEMBERS,
  navigatorScreens.BATCH_LEADERBOARD,
];

export interface Subject {
  resourceType: number;
  /**
   * Set for a batch. It is absent for the school's own list, which needs no id.
   */
  resourceId?: number;
}

/** What the list is about on a screen. Nothing while the batch on it is not known yet. */
export function subjectOf(screen: string | null, batch: { courseId: number } | null): Subject | undefined {
  // A screen that is not listed, or null, gets the school's list, whatever batch is loaded.
  if (!batchScreens.includes(screen)) return { resourceType: RESOURCE_TYPE.GENERAL };
  return batch ? { resourceType: RESOURCE_TYPE.BATCH, resourceId: batch.courseId } : undefined;
}

/**
 * A message in the server's form. Everything except the id may be missing.
 */
interface Message {
  id: Id;
  title?: string;
  description?: string;
  deeplink_url?: string;
  img_url?: string;
  created_at?: string;
}

const detailsOf = (message: Message): InAppNotificationsDetails => ({
  id: message.id,
  title: message.title ?? null,
  description: message.description ?? null,
  deepLinkUrl: message.deeplink_url ?? null,
  image: message.img_url ?? null,
  createdAt: message.created_at ?? null,
});

function constructNotifications(messages: Message[] = []): InAppNotifications {
  const byIds = Object.fromEntries(messages.map((message) => [message.id, detailsOf(message)]));
  // Duplicate ids appear once in `allIds`, at their first position, while `byIds` keeps the
  // details of the last duplicate. The ids 4, 2, 4 give [4, 2].
  return { allIds: [...new Set(messages.map(({ id }) => id))], byIds };
}

// biome-ignore lint/suspicious/noExplicitAny: each action brings members of its own
type AnyAction = any;
type State = InAppNotificationsData;

/** Makes the list due. A fetch under way is left to its end, because the platform would be asked twice. */
const due = (state: State): State =>
  state.requestId === null
    ? { ...state, fetchStatus: fetchStatus.IDLE }
    : { ...state, fetchStatus: fetchStatus.IN_PROGRESS, isOutdated: true };

function withAnswer(state: State, action: AnyAction): State {
  // If request 3 is answered while request 4 is pending, the same state object is returned, so
  // nothing changes for its readers.
  if (action.requestId !== state.requestId) return state;
  const ended = { ...state, requestId: null, isOutdated: false };
  // The request id is already null in `ended`, so `due` sets the status to idle and the next fetch
  // can start. The response's content is dropped, even if it is an error.
  if (state.isOutdated) return due(ended);
  if (action.type === inAppNotificationActions.APP_NOTIFICATION_API_FAILURE) {
    // A failure without data still gives a complete error, with a null message and the code for an
    // unknown error.
    const { errorMessage = null, errorCode = apiErrorCodes.UNKNOWN_ERROR } = action.data ?? {};
    // The earlier notifications and count stay in place, so the learner can still read the old
    // list.
    return { ...ended, fetchStatus: fetchStatus.FAILED, error: { message: errorMessage, code: errorCode } };
  }
  const { messages, latest_count = ZERO_NOTIFICATIONS_COUNT } = action.data;
  return {
    ...ended,
    fetchStatus: fetchStatus.SUCCESS,
    notifications: constructNotifications(messages),
    latestCount: state.isSeen ? ZERO_NOTIFICATIONS_COUNT : latest_count,
  };
}

export function reduceNotifications(state: State = initialNotifications, action: AnyAction): State {
  switch (action.type) {
    // Resets both flags, because they describe the previous request. The old list remains while
    // the new one loads.
    case inAppNotificationActions.APP_NOTIFICATION_API_FETCH:
      return {
        ...state,
        fetchStatus: fetchStatus.IN_PROGRESS,
        requestId: action.requestId,
        isOutdated: false,
        isSeen: false,
      };
    case inAppNotificationActions.APP_NOTIFICATION_API_SUCCESS:
    case inAppNotificationActions.APP_NOTIFICATION_API_FAILURE:
      return withAnswer(state, action);
    case inAppNotificationActions.USER_LAST_VISITED_TS:
      // The action brings both times, so the reducer doesn't derive the previous visit from its
      // own state.
      return { ...state, userVisitedTS: action.currentTime, previousVisitTS: action.previousTime };
    case inAppNotificationActions.CLEAR_NOTIFICATION_COUNT:
      return { ...state, latestCount: ZERO_NOTIFICATIONS_COUNT, isSeen: true };
    case notifications.NAVIGATION_CHANGED:
      // The screen that was left counts as well, so returning from the list to another screen also
      // refreshes it.
      return [action.currentScreen, action.prevScreen].some((screen) => refetchScreens.includes(screen))
        ? due(state)
        : state;
    case notifications.USER_SIGNEDIN:
    case notifications.USER_SIGNEDOUT:
      // The request id becomes null, so a late response for the previous learner no longer matches
      // and is ignored.
      return { ...initialNotifications };
    case notifications.CLEAR_CACHE:
      // Unlike above, a pending id is kept. With request 4 pending, the status stays in progress
      // until response 4 arrives, which is discarded and makes the list due.
      return due({ ...initialNotifications, requestId: state.requestId });
    default:
      return state;
  }
}
