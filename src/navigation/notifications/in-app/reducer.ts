/*
 * Holds the state transitions of the notification list, from a fetch to its response and back to
 * idle when the list becomes stale. A fetch stores its request id, and `withAnswer` accepts a
 * response only with that id. Events that make the list stale go through `due`, which either
 * allows a fetch at once or marks the pending one as outdated. The reducer sends nothing itself:
 * the idle status is the signal for a new request.
 */
import { apiErrorCodes, fetchStatus, network_actions, notifications } from "@/core/constants";
import type { Action } from "@/core/store";
import {
  type Id,
  type InAppNotifications,
  type InAppNotificationsData,
  type InAppNotificationsDetails,
  inAppNotificationActions,
  initialNotifications,
  ZERO_NOTIFICATIONS_COUNT,
} from "./models";
import { refetchScreens } from "./subject";

interface Message {
  id: Id;
  title?: string;
  description?: string;
  deeplink_url?: string;
  img_url?: string;
  created_at?: string;
}

/**
 * Renames the server's members and turns missing ones into null, so that readers have one empty
 * value to check.
 */
const detailsOf = (message: Message): InAppNotificationsDetails => ({
  id: message.id,
  title: message.title ?? null,
  description: message.description ?? null,
  deepLinkUrl: message.deeplink_url ?? null,
  image: message.img_url ?? null,
  createdAt: message.created_at ?? null,
});

function constructNotifications(sent: MessagesAnswer["messages"]): InAppNotifications {
  // A missing or null list counts as empty, and null entries are dropped before their ids are
  // read.
  const messages = (sent ?? []).filter((message) => message !== null);
  const byIds = Object.fromEntries(messages.map((message) => [message.id, detailsOf(message)]));
  // For the ids 9, 3, 9, `allIds` is [9, 3], while `byIds` keeps the details of the last message
  // with id 9.
  return { allIds: [...new Set(messages.map(({ id }) => id))], byIds };
}

export interface MessagesAnswer {
  messages?: (Message | null)[] | null;
  latest_count?: number;
}

type State = InAppNotificationsData;

/**
 * Marks the list of notifications as stale, so that it is fetched again. If a request is pending, the next request is
 * only sent after the response to the pending one, so that the server doesn't get two requests at once.
 */
const due = (state: State): State =>
  state.requestId === null
    ? { ...state, fetchStatus: fetchStatus.IDLE }
    : { ...state, fetchStatus: fetchStatus.IN_PROGRESS, isOutdated: true };

/**
 * Selects failures by timeout. Other errors are not retried when the network returns.
 */
const isUnanswered = ({ fetchStatus: status, error }: State) =>
  status === fetchStatus.FAILED && error.code === apiErrorCodes.API_TIMEOUT;

type Answered = Action<
  | typeof inAppNotificationActions.APP_NOTIFICATION_API_SUCCESS
  | typeof inAppNotificationActions.APP_NOTIFICATION_API_FAILURE
>;

function withAnswer(state: State, action: Answered): State {
  // A response to a replaced or forgotten request leaves the state untouched.
  if (action.requestId !== state.requestId) return state;
  const ended = { ...state, requestId: null, isOutdated: false };
  // Comes before the check for a failure, so an outdated request ends as idle whether it succeeded
  // or not.
  if (state.isOutdated) return due(ended);
  if (action.type === inAppNotificationActions.APP_NOTIFICATION_API_FAILURE) {
    const { errorMessage = null, errorCode = apiErrorCodes.UNKNOWN_ERROR } = action.data;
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

export function reduceNotifications(state: State = initialNotifications, action: Action): State {
  switch (action.type) {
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
      return { ...state, userVisitedTS: action.currentTime, previousVisitTS: action.previousTime };
    case inAppNotificationActions.CLEAR_NOTIFICATION_COUNT:
      // `isSeen` also covers a response that is still on its way, which would otherwise bring the
      // count back.
      return { ...state, latestCount: ZERO_NOTIFICATIONS_COUNT, isSeen: true };
    case network_actions.ONLINE:
      return isUnanswered(state) ? due(state) : state;
    case notifications.NAVIGATION_CHANGED:
      return [action.currentScreen, action.prevScreen].some((screen) => refetchScreens.includes(screen))
        ? due(state)
        : state;
    case notifications.CLEAR_CACHE:
      // Keeps the id of a pending request, so that its response is recognised, discarded and
      // followed by a new fetch.
      return due({ ...initialNotifications, requestId: state.requestId });
    default:
      return state;
  }
}
