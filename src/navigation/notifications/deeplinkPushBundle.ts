/*
 * Registers the device's push token on the server, under the learner's account or as an anonymous
 * install. Two reactors drive it: one starts the restore from the cache, the other compares the
 * device's token with the registration state and, if needed, starts a registration with the
 * current learner's data. Each registration takes a request id, dispatches it first and attaches
 * it to the success or failure action, so an outcome can be matched to the request it belongs to.
 * The selectors expose the same state slice to the rest of the app.
 */
import { getCustomerConfig } from "@/core/config";
import { apiErrorCodes, cacheVersions, getDeviceUniqueId, notifications, OS } from "@/core/constants";
import type { ApiError } from "@/core/http";
import { crashReporter } from "@/core/log";
import { type Bundle, createSelector } from "@/core/store";
import { API_URLS, deepLinkPushActions } from "../links/deepLinkState";
import { currentDeviceToken } from "./notificationData";
import { nextRequestId } from "./requestId";
import {
  type DeepLinkAndPushData,
  initialRegistration,
  reduceRegistration,
  shouldRegister,
} from "./tokenRegistration";

declare global {
  interface StoreStates {
    deepLinkPushData: DeepLinkAndPushData;
  }
  interface StoreSelectors {
    selectDeeplinkPushState: DeepLinkAndPushData["deepLinkPushState"];
    selectDeeplinkPushApiStatus: DeepLinkAndPushData["apiStatus"];
    selectDeeplinkPushErrorMessage: string | null;
    selectSeoTitleToIdMap: Record<string, number>;
    selectRegisteredFcmToken: string | null;
    selectIsFcmRegistrationFailed: boolean;
    selectNavigateUrl: string | null | undefined;
    selectCacheRestoreState: DeepLinkAndPushData["cacheRestoreState"];
  }
  interface StoreActions {
    /**
     * The reactor passes these arguments by position in its args array, so a changed order here
     * has to be changed there too.
     */
    doRegisterFcmToken(
      isUserLoggedIn: boolean,
      isUserVerificationPending: boolean,
      email: string | null,
      userId: number,
      fcmToken: string | null,
    ): Promise<void>;
    doRestorePushDataFromCache(): Promise<void>;
  }
}

const NAME = "deepLinkPushData";
const PERSIST_KEY = `${NAME}:push`;

const {
  REGISTER_FCM_TOKEN,
  REGISTER_FCM_TOKEN_SUCCESS,
  REGISTER_FCM_TOKEN_FAILED,
  FCM_TOKEN_MODIFIED,
  RESTORE_DATA_FROM_CACHE,
  INIT_WITH_RESTORED_DATA,
} = deepLinkPushActions;

/**
 * Body for the learner endpoint. The token goes under reg_id here, but under reg_token in the
 * visitor's body, so the two aren't interchangeable.
 */
const learnersDevice = (user_id: number, email: string | null, token: string, device_id: string) => ({
  user_id,
  email,
  reg_id: token,
  school_id: getCustomerConfig().SCHOOL_ID,
  device_id,
  device_type: OS,
});

const visitorsInstall = (token: string, device_id: string) => ({
  school_id: getCustomerConfig().SCHOOL_ID,
  device_id,
  device_type: OS,
  reg_token: token,
});

/**
 * Turns whatever was thrown into an error for the store. A reason that carries an error member is
 * passed on without a crash report. Anything else is reported and becomes UNKNOWN_ERROR with its
 * text, so new TypeError("x") gives "TypeError: x". The fallback to {} keeps the destructuring
 * from throwing on null or undefined.
 */
function errorOf(reason: unknown): ApiError["error"] {
  const { error } = (reason ?? {}) as Partial<ApiError>;
  if (error) return error;
  crashReporter.notify(reason);
  return { errorCode: apiErrorCodes.UNKNOWN_ERROR, errorMessage: String(reason) };
}

/** Tells the platform under which token this device gets its push messages, and whose device it is. */
export const deeplinkPushBundle: Bundle = {
  name: NAME,
  getReducer: () => reduceRegistration,
  persistActions: [
    REGISTER_FCM_TOKEN_SUCCESS,
    REGISTER_FCM_TOKEN_FAILED,
    FCM_TOKEN_MODIFIED,
    notifications.USER_SIGNEDOUT,
    notifications.USER_SIGNEDIN,
  ],
  persistVersion: cacheVersions.DEEPLINK_PUSH_VERSION,
  // Key and version have to match those that doRestorePushDataFromCache reads with, or the saved
  // token isn't found again.
  persistFunc: (_, value) => [{ key: PERSIST_KEY, value }],

  selectDeeplinkPushState: (state) => state.deepLinkPushData.deepLinkPushState,
  selectDeeplinkPushApiStatus: (state) => state.deepLinkPushData.apiStatus,
  selectDeeplinkPushErrorMessage: (state) => state.deepLinkPushData.currentErrorString,
  selectSeoTitleToIdMap: (state) => state.deepLinkPushData.seoTitleToIdMap,
  selectRegisteredFcmToken: (state) => state.deepLinkPushData.fcmToken,
  selectIsFcmRegistrationFailed: (state) => state.deepLinkPushData.isFcmRegistrationFailed,
  selectNavigateUrl: (state) => state.deepLinkPushData.navigateUrl,
  selectCacheRestoreState: (state) => state.deepLinkPushData.cacheRestoreState,

  reactorShouldRestorePushDataFromCache: createSelector(
    "selectCacheRestoreState",
    "selectAppTime",
    (restoreState) =>
      restoreState === initialRegistration.cacheRestoreState
        ? { actionCreator: "doRestorePushDataFromCache" }
        : undefined,
  ),
  // The device's token is no part of the store, so the clock makes sure that it is looked at again.
  reactorShouldRegisterFcmToken: createSelector(
    (state: StoreStates) => state.deepLinkPushData,
    "selectSharedIsUserLoggedIn",
    "selectSharedIsUserVerificationPending",
    "selectSharedUserEmail",
    "selectSharedUserId",
    "selectAppTime",
    (registration, isLoggedIn, isPending, email, userId) => {
      const token = currentDeviceToken();
      // shouldRegister gets the token as it is, so it can tell undefined from null. The action
      // gets null for both.
      return shouldRegister(registration, token)
        ? { actionCreator: "doRegisterFcmToken", args: [isLoggedIn, isPending, email, userId, token ?? null] }
        : undefined;
    },
  ),

  doRestorePushDataFromCache:
    () =>
    async ({ dispatch, persist }) => {
      // Dispatched before the read, so the store knows about the restore while the read is still
      // pending.
      dispatch({ type: RESTORE_DATA_FROM_CACHE });
      const stored = await persist.getValue<Partial<DeepLinkAndPushData>>(
        PERSIST_KEY,
        cacheVersions.DEEPLINK_PUSH_VERSION,
      );
      // Only the token is taken from the stored value. Other stored members are ignored, and an
      // empty cache gives null.
      dispatch({ type: INIT_WITH_RESTORED_DATA, params: { fcmToken: stored?.fcmToken ?? null } });
    },

  doRegisterFcmToken:
    (isUserLoggedIn, isUserVerificationPending, email, userId, fcmToken) =>
    async ({ dispatch, getState, httpApi }) => {
      const requestId = nextRequestId();
      // Has to come before the first await, because the check after reading the device id compares
      // this id with the one in the store.
      dispatch({ type: REGISTER_FCM_TOKEN, fcmToken, requestId });
      // A missing token is sent as "", which tells the server that the device has none.
      const token = fcmToken ?? "";
      try {
        const deviceId = await getDeviceUniqueId();
        // Somebody signed in or out meanwhile.
        if (getState().deepLinkPushData.requestId !== requestId) return;
        // A learner whose verification is pending already counts as a learner here, so the device
        // is registered under the user id and email.
        if (isUserLoggedIn || isUserVerificationPending)
          await httpApi.post(
            API_URLS.LOGGEDIN_TOKEN_REGISTER_URL,
            learnersDevice(userId, email, token, deviceId),
          );
        else await httpApi.post(API_URLS.VISITOR_TOKEN_REGISTER_URL, visitorsInstall(token, deviceId));
      } catch (reason) {
        // Returns here so that a failed request can't go on to the success action below.
        return void dispatch({ type: REGISTER_FCM_TOKEN_FAILED, error: errorOf(reason), requestId });
      }
      // Kept apart from the request's try block: an error thrown while the success action is
      // handled is only reported. In the block above, it would be dispatched as a failed
      // registration although the server had accepted the token.
      try {
        dispatch({ type: REGISTER_FCM_TOKEN_SUCCESS, fcmToken: token, requestId });
      } catch (error) {
        crashReporter.notify(error);
      }
    },
};
