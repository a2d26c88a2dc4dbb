/*
 * Contains the two asynchronous actions behind the push token registration: one loads the saved
 * token from the cache, the other sends the current token to the server. Both dispatch an action
 * before their first await, so the state shows that work is under way and the reactors don't start
 * it twice. The registration also leaves its request id in the state and gives up before sending
 * if that id has been replaced or reset.
 */
import { getCustomerConfig } from "@/core/config";
import { apiErrorCodes, cacheVersions, getDeviceUniqueId, OS } from "@/core/constants";
import type { ApiError } from "@/core/http";
import { crashReporter } from "@/core/log";
import type { Bare, Bundle } from "@/core/store";
import { API_URLS, deepLinkPushActions } from "../../links/deepLinkState";
import { nextRequestId } from "../requestId";
import type { DeepLinkAndPushData } from "./tokenRegistration";

declare global {
  interface StoreActions {
    doRegisterFcmToken(
      isUserLoggedIn: boolean,
      isUserVerificationPending: boolean,
      email: string | null,
      userId: number,
      fcmToken: string | null,
    ): Promise<void>;
    doRestorePushDataFromCache(): Promise<void>;
  }
  interface StoreMessages {
    [deepLinkPushActions.REGISTER_FCM_TOKEN]: { fcmToken: string | null; requestId: number };
    /**
     * The token is a plain string here, because a null token has become "" by the time it is sent.
     */
    [deepLinkPushActions.REGISTER_FCM_TOKEN_SUCCESS]: { fcmToken: string; requestId: number };
    [deepLinkPushActions.REGISTER_FCM_TOKEN_FAILED]: { error: ApiError["error"]; requestId: number };
    [deepLinkPushActions.FCM_TOKEN_MODIFIED]: Bare;
    [deepLinkPushActions.RESTORE_DATA_FROM_CACHE]: Bare;
    [deepLinkPushActions.INIT_WITH_RESTORED_DATA]: { params: { fcmToken: string | null } };
  }
}

export const NAME = "deepLinkPushData";
export const PERSIST_KEY = `${NAME}:push`;

const {
  REGISTER_FCM_TOKEN,
  REGISTER_FCM_TOKEN_SUCCESS,
  REGISTER_FCM_TOKEN_FAILED,
  RESTORE_DATA_FROM_CACHE,
  INIT_WITH_RESTORED_DATA,
} = deepLinkPushActions;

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
 * Expects the error shape of the HTTP client. Other reasons, such as a failed read of the device
 * id, are reported and wrapped, so the reducer can rely on an errorMessage.
 */
function errorOf(reason: unknown): ApiError["error"] {
  const { error } = (reason ?? {}) as Partial<ApiError>;
  if (error) return error;
  crashReporter.notify(reason);
  return { errorCode: apiErrorCodes.UNKNOWN_ERROR, errorMessage: String(reason) };
}

const doRestorePushDataFromCache: Bundle["doRestorePushDataFromCache"] =
  () =>
  async ({ dispatch, persist }) => {
    // Moves the state from NOT_RESTORED to RESTORING. The reactor asks for a restore only in
    // NOT_RESTORED, so it doesn't ask again during the read.
    dispatch({ type: RESTORE_DATA_FROM_CACHE });
    const stored = await persist.getValue<Partial<DeepLinkAndPushData>>(
      PERSIST_KEY,
      cacheVersions.DEEPLINK_PUSH_VERSION,
    );
    // Sets RESTORED even if nothing was stored. Without this, shouldRegister would stay false and
    // a new device would never be registered.
    dispatch({ type: INIT_WITH_RESTORED_DATA, params: { fcmToken: stored?.fcmToken ?? null } });
  };

const doRegisterFcmToken: Bundle["doRegisterFcmToken"] =
  (isUserLoggedIn, isUserVerificationPending, email, userId, fcmToken) =>
  async ({ dispatch, getState, httpApi }) => {
    const requestId = nextRequestId();
    // From here on, the non-null requestId in the state makes shouldRegister return false until
    // the request is settled or the learner changes.
    dispatch({ type: REGISTER_FCM_TOKEN, fcmToken, requestId });
    const token = fcmToken ?? "";
    try {
      const deviceId = await getDeviceUniqueId();
      // Stops if somebody has signed in or out while the device id was being read.
      if (getState().deepLinkPushData.requestId !== requestId) return;
      if (isUserLoggedIn || isUserVerificationPending)
        await httpApi.post(
          API_URLS.LOGGEDIN_TOKEN_REGISTER_URL,
          learnersDevice(userId, email, token, deviceId),
        );
      else await httpApi.post(API_URLS.VISITOR_TOKEN_REGISTER_URL, visitorsInstall(token, deviceId));
    } catch (reason) {
      return void dispatch({ type: REGISTER_FCM_TOKEN_FAILED, error: errorOf(reason), requestId });
    }
    // The server has the token by now, so an error from this dispatch is reported and not treated
    // as a failed request.
    try {
      dispatch({ type: REGISTER_FCM_TOKEN_SUCCESS, fcmToken: token, requestId });
    } catch (error) {
      crashReporter.notify(error);
    }
  };

/**
 * The satisfies check compares the actions with Bundle but keeps their exact type for the bundle
 * that spreads them.
 */
export const registrationActions = {
  doRestorePushDataFromCache,
  doRegisterFcmToken,
} satisfies Partial<Bundle>;
