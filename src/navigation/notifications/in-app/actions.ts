/*
 * Fetches the in-app notifications and records when the learner last looked at them. A fetch first
 * settles its subject, either from the arguments or from the current screen, then dispatches its
 * start and ends with a success or failure action under the same request id. The saved time of the
 * last visit links the two parts: visits outside batch announcements hand it on in an action, and
 * a general fetch sends it to the server.
 */
import { apiErrorCodes, cacheVersions, fetchStatus, navigatorScreens, urls } from "@/core/constants";
import type { ApiError } from "@/core/http";
import { crashReporter } from "@/core/log";
import type { Bare, Bundle } from "@/core/store";
import { timeAtSchool } from "@/core/utils";
import { nextRequestId } from "../requestId";
import { inAppNotificationActions, RESOURCE_TYPE } from "./models";
import type { MessagesAnswer } from "./reducer";
import { subjectOf } from "./subject";

declare global {
  interface StoreActions {
    /** Without a resource type, this fetches the notifications for the current screen. */
    doFetchAppNotifications(resourceId?: number, resourceType?: number): Promise<void>;
    doUpdateUserLastVisitedTS(): Promise<void>;
    doClearNotificationCount(): void;
  }
  interface StoreMessages {
    [inAppNotificationActions.APP_NOTIFICATION_API_FETCH]: { requestId: number };
    [inAppNotificationActions.APP_NOTIFICATION_API_SUCCESS]: { data: MessagesAnswer; requestId: number };
    [inAppNotificationActions.APP_NOTIFICATION_API_FAILURE]: {
      data: Pick<ApiError["error"], "errorCode" | "errorMessage">;
      requestId: number;
    };
    /**
     * Carries both times, so the receiver can still tell what the previous visit was after the
     * current one is recorded.
     */
    [inAppNotificationActions.USER_LAST_VISITED_TS]: { currentTime: string; previousTime: string | null };
    [inAppNotificationActions.CLEAR_NOTIFICATION_COUNT]: Bare;
    [inAppNotificationActions.UPDATE_USER_LAST_VISITED_TS]: Bare;
  }
}

const API_URLS = Object.freeze({
  IN_APP_NOTIFICATION_API: `${urls.API_BASE_URL}/learner/v2/in_app_notifications`,
  UPDATE_USER_LAST_VISITED_NOTIFICATION_TS: `${urls.API_BASE_URL}/learner/v1/in_app_notifications/update_access_time`,
});
export const IN_APP_NOTIFICATIONS_PERSIST_KEY = "IN_APP_NOTIFICATIONS_LAST_ACCESS_TS";
const LAST_ACCESS_PARAMS = Object.freeze({ GENERAL: "last_general_access_time" } as const);

const {
  APP_NOTIFICATION_API_FETCH,
  APP_NOTIFICATION_API_SUCCESS,
  APP_NOTIFICATION_API_FAILURE,
  USER_LAST_VISITED_TS,
  CLEAR_NOTIFICATION_COUNT,
  UPDATE_USER_LAST_VISITED_TS,
} = inAppNotificationActions;

/** Formats a time for the server, for example "2026-03-01 18:30:00", in UTC. */
const visitTime = (now: number): string => new Date(now).toISOString().slice(0, 19).replace("T", " ");

/**
 * An error from the server is passed on as it is. Anything else is reported with its details,
 * while the store gets only a general message.
 */
function errorOf(reason: unknown): Pick<ApiError["error"], "errorCode" | "errorMessage"> {
  const { error } = (reason ?? {}) as Partial<ApiError>;
  if (error) return error;
  crashReporter.notify(reason);
  return { errorCode: apiErrorCodes.UNKNOWN_ERROR, errorMessage: "Something went Wrong" };
}

/**
 * Shared by the fetch and the visit action, so both read the same key with the same version.
 */
const readVisit = (persist: { getValue<Value>(key: string, version: number): Promise<Value | null> }) =>
  persist.getValue<string>(IN_APP_NOTIFICATIONS_PERSIST_KEY, cacheVersions.IN_APP_NOTIFICATIONS);

const doFetchAppNotifications: Bundle["doFetchAppNotifications"] =
  (resourceId, resourceType) =>
  async ({ dispatch, httpApi, persist, store }) => {
    // An explicit resource type takes precedence, and the current screen isn't looked at. The
    // comparison is with undefined, so a type of 0 would also count as given.
    const subject =
      resourceType === undefined
        ? subjectOf(store.selectNavigationCurrentScreen(), store.selectCurrentBundleDetails())
        : { resourceId, resourceType };
    // Does nothing on a screen without a subject or while a fetch is running. No await lies
    // between this check and the dispatch below, so no second call can get in between.
    if (!subject || store.selectInAppNotificationsFetchStatus() === fetchStatus.IN_PROGRESS) return;
    const requestId = nextRequestId();
    dispatch({ type: APP_NOTIFICATION_API_FETCH, requestId });
    try {
      // Only general notifications depend on the saved visit. The read is inside the try block, so
      // a failing read also ends in the failure action and the fetch doesn't stay open.
      const lastVisit = subject.resourceType === RESOURCE_TYPE.GENERAL ? await readVisit(persist) : null;
      // Spreading null, undefined or 0 adds no member, so optional parameters are left out of the
      // query. For a resource id of 0 and no saved visit, only resource_type is sent.
      const { response } = await httpApi.get(API_URLS.IN_APP_NOTIFICATION_API, {
        resource_type: subject.resourceType,
        ...(lastVisit && { [LAST_ACCESS_PARAMS.GENERAL]: lastVisit }),
        ...(subject.resourceId && { resource_id: subject.resourceId }),
      });
      dispatch({ type: APP_NOTIFICATION_API_SUCCESS, data: response, requestId });
    } catch (reason) {
      dispatch({ type: APP_NOTIFICATION_API_FAILURE, data: errorOf(reason), requestId });
    }
  };

/**
 * Stores when the learner last opened the notifications. For a batch's announcements, the time is stored on the
 * server, and otherwise on this device.
 */
const doUpdateUserLastVisitedTS: Bundle["doUpdateUserLastVisitedTS"] =
  () =>
  async ({ dispatch, httpApi, persist, store }) => {
    // Taken before anything is awaited, so it is the time of the visit and not of the server's
    // answer.
    const currentTime = visitTime(timeAtSchool());
    if (store.selectNavigationCurrentScreen() !== navigatorScreens.BATCH_ANNOUNCEMENT) {
      // Read before the dispatch, so the action contains the earlier visit and not the one being
      // recorded.
      const previousTime = await readVisit(persist);
      return void dispatch({ type: USER_LAST_VISITED_TS, currentTime, previousTime });
    }
    const look = { last_access_time: currentTime, resource_id: store.selectCurrentBundleId() };
    // Both outcomes become a boolean, so a failed request doesn't reject this action. The store is
    // told about the visit only if the server has accepted it.
    const isKept = await httpApi.patch(API_URLS.UPDATE_USER_LAST_VISITED_NOTIFICATION_TS, look).then(
      () => true,
      () => false,
    );
    if (isKept) dispatch({ type: UPDATE_USER_LAST_VISITED_TS });
  };

const doClearNotificationCount: Bundle["doClearNotificationCount"] =
  () =>
  ({ dispatch }) => {
    dispatch({ type: CLEAR_NOTIFICATION_COUNT });
  };

export const notificationActions = {
  doFetchAppNotifications,
  doUpdateUserLastVisitedTS,
  doClearNotificationCount,
} satisfies Partial<Bundle>;
