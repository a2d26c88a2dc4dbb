import { apiErrorCodes, type FetchStatus, fetchStatus } from "@/core/constants";

export type Id = number | string;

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
  code: number;
}

export interface InAppNotifications {
  allIds: Id[];
  byIds: Record<Id, InAppNotificationsDetails>;
}

export interface InAppNotificationsData {
  fetchStatus: FetchStatus;
  error: InAppNotificationError;
  /**
   * The time at which the learner last opened the notifications, in the server's format. Null before the first visit
   * since the app started.
   */
  userVisitedTS: string | null;
  /**
   * The time of the visit before `userVisitedTS`. Notifications that are newer than this time are new to the learner.
   */
  previousVisitTS: string | null;
  notifications: InAppNotifications;
  latestCount: number;
  /** The id of the pending request. Null if no request is pending. */
  requestId: number | null;
  /** Whether the response to the pending request will be stale, so that another request has to follow. */
  isOutdated: boolean;
  /** Whether the learner opened the list while it was loading. All notifications in the response then count as read. */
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
export const ZERO_NOTIFICATIONS_COUNT = 0;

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
