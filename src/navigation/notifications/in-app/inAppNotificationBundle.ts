/*
 * Connects the in-app notification state to the store: a reducer changes it, selectors read it,
 * and a reaction requests a fetch while the state is idle. Reducing the fetch action ends the idle
 * state, so the reaction stays quiet until the reducer marks the list as stale again. The time of
 * a visit is the one value that this bundle persists.
 */
import { cacheVersions, type FetchStatus, fetchStatus } from "@/core/constants";
import { type Bundle, createSelector } from "@/core/store";
import { IN_APP_NOTIFICATIONS_PERSIST_KEY, notificationActions } from "./actions";
import {
  type InAppNotificationError,
  type InAppNotifications,
  type InAppNotificationsData,
  inAppNotificationActions,
  initialNotifications,
  MAX_NOTIFICATION_COUNT,
} from "./models";
import { reduceNotifications } from "./reducer";
import { subjectOf } from "./subject";

declare global {
  interface StoreStates {
    inAppNotificationsBundle: InAppNotificationsData;
  }
  interface StoreSelectors {
    selectInAppNotificationsData: InAppNotifications;
    selectInAppNotificationsFetchStatus: FetchStatus;
    selectInAppNotificationsError: InAppNotificationError;
    selectInAppNotificationsLastFetchTime: string | null;
    selectInAppNotificationsPreviousVisit: string | null;
    selectInAppNotificationsLatestCount: number;
  }
}

/** The school's in-app notifications, and the number of unread ones. */
export const inAppNotificationBundle = (): Bundle => ({
  name: "inAppNotificationsBundle",
  getReducer: () => reduceNotifications,
  learnerState: { members: Object.keys(initialNotifications), stored: [IN_APP_NOTIFICATIONS_PERSIST_KEY] },
  persistActions: [inAppNotificationActions.USER_LAST_VISITED_TS],
  persistVersion: cacheVersions.IN_APP_NOTIFICATIONS,
  // Gives the entries to write for an action. The empty list means that nothing is written.
  persistFunc: (_, __, action) =>
    action.type === inAppNotificationActions.USER_LAST_VISITED_TS
      ? [{ key: IN_APP_NOTIFICATIONS_PERSIST_KEY, value: action.currentTime }]
      : [],

  selectInAppNotificationsData: (state) => state.inAppNotificationsBundle.notifications,
  selectInAppNotificationsFetchStatus: (state) => state.inAppNotificationsBundle.fetchStatus,
  selectInAppNotificationsError: (state) => state.inAppNotificationsBundle.error,
  // Returns the time of the learner's last visit, not the time of a request.
  selectInAppNotificationsLastFetchTime: (state) => state.inAppNotificationsBundle.userVisitedTS,
  selectInAppNotificationsPreviousVisit: (state) => state.inAppNotificationsBundle.previousVisitTS,
  // Caps the number for display while the state keeps the server's number: 35 is returned as 20,
  // and 7 stays 7.
  selectInAppNotificationsLatestCount: (state) =>
    Math.min(state.inAppNotificationsBundle.latestCount, MAX_NOTIFICATION_COUNT),

  reactShouldFetchInAppNotificationsBundleDetails: createSelector(
    "selectInAppNotificationsFetchStatus",
    "selectSharedIsUserLoggedIn",
    "selectCurrentBundleDetails",
    "selectNavigationCurrentScreen",
    (status, isLoggedIn, batch, screen) => {
      const subject = subjectOf(screen, batch);
      // A failed status is not idle, so an error doesn't start an endless series of requests. On a
      // batch screen without a loaded batch, `subject` is undefined and the fetch waits.
      return status === fetchStatus.IDLE && isLoggedIn && subject
        ? { actionCreator: "doFetchAppNotifications", args: [subject.resourceId, subject.resourceType] }
        : undefined;
    },
  ),

  ...notificationActions,
});
