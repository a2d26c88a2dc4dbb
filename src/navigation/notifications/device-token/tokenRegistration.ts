/*
 * Holds the state of the push token registration and decides when a registration is due. Actions
 * pass through a table of partial changes that the reducer merges into the state, and
 * shouldRegister reads the result. The restore runs from NOT_RESTORED through RESTORING to
 * RESTORED, and nothing is registered before its end. A request is pending from REGISTER_FCM_TOKEN
 * until a success or failure with the same id arrives.
 */
import { cacheRestoreState, notifications, type ValueOf } from "@/core/constants";
import { type Action, type Changes, changeBy } from "@/core/store";
import { apiStatus, deepLinkPushActions, deepLinkPushState } from "../../links/deepLinkState";

export interface DeepLinkAndPushData {
  deepLinkPushState: ValueOf<typeof deepLinkPushState>;
  apiStatus: ValueOf<typeof apiStatus>;
  currentErrorString: string | null;
  seoTitleToIdMap: Record<string, number>;
  /** The link that is being opened. Undefined once its page is shown. */
  navigateUrl?: string | null;
  /** The push token that is registered on the server. */
  fcmToken: string | null;
  /**
   * Blocks further attempts while true. A navigation or a modified token clears it, which allows
   * the next attempt.
   */
  isFcmRegistrationFailed: boolean;
  cacheRestoreState: ValueOf<typeof cacheRestoreState>;
  /** The id of the pending registration request. Null if no request is pending. */
  requestId: number | null;
}

export const initialRegistration: DeepLinkAndPushData = {
  deepLinkPushState: deepLinkPushState.IDLE,
  apiStatus: apiStatus.IDLE,
  currentErrorString: null,
  seoTitleToIdMap: {},
  navigateUrl: null,
  fcmToken: null,
  isFcmRegistrationFailed: false,
  cacheRestoreState: cacheRestoreState.NOT_RESTORED,
  requestId: null,
};

const changes: Changes<DeepLinkAndPushData, Partial<DeepLinkAndPushData>> = {
  // The registered fcmToken stays as it is until the server has answered. deepLinkPushState isn't
  // changed by the answer either, but goes back to IDLE with the next navigation.
  [deepLinkPushActions.REGISTER_FCM_TOKEN]: (_, { requestId }) => ({
    deepLinkPushState: deepLinkPushState.REGISTERING_FCM_TOKEN,
    apiStatus: apiStatus.INPROGRESS,
    currentErrorString: null,
    isFcmRegistrationFailed: false,
    requestId,
  }),
  [deepLinkPushActions.FCM_TOKEN_MODIFIED]: () => ({ fcmToken: null, isFcmRegistrationFailed: false }),
  [deepLinkPushActions.RESTORE_DATA_FROM_CACHE]: () => ({ cacheRestoreState: cacheRestoreState.RESTORING }),
  [deepLinkPushActions.INIT_WITH_RESTORED_DATA]: (_, { params }) => ({
    fcmToken: params.fcmToken,
    cacheRestoreState: cacheRestoreState.RESTORED,
  }),
  // Leaves requestId alone. The status looks idle after a navigation, but a pending request still
  // counts and its answer is still accepted.
  [notifications.NAVIGATION_CHANGED]: (_, { params }) => ({
    deepLinkPushState: deepLinkPushState.IDLE,
    apiStatus: apiStatus.IDLE,
    currentErrorString: null,
    navigateUrl: params.navigateUrl,
    isFcmRegistrationFailed: false,
  }),
  // Ignores the response if another registration has started since.
  [deepLinkPushActions.REGISTER_FCM_TOKEN_SUCCESS]: (state, { fcmToken, requestId }) =>
    requestId === state.requestId
      ? {
          apiStatus: apiStatus.SUCCESS,
          isFcmRegistrationFailed: false,
          fcmToken,
          currentErrorString: null,
          requestId: null,
        }
      : {},
  // A failure with an outdated id must not clear a token that a later request has registered.
  [deepLinkPushActions.REGISTER_FCM_TOKEN_FAILED]: (state, { error, requestId }) =>
    requestId === state.requestId
      ? {
          apiStatus: apiStatus.FAILED,
          fcmToken: null,
          isFcmRegistrationFailed: true,
          currentErrorString: error.errorMessage,
          requestId: null,
        }
      : {},
};

export function reduceRegistration(
  state: DeepLinkAndPushData = initialRegistration,
  action: Action,
): DeepLinkAndPushData {
  // An action without an entry in the table returns the same state object, so selectors see no
  // change.
  const change = changeBy(changes, state, action);
  return change ? { ...state, ...change } : state;
}

/** Whether the device's push token has to be registered now. "" is registered if the device has none. */
export function shouldRegister(state: DeepLinkAndPushData, deviceToken: string | null | undefined): boolean {
  // Undefined means that the token isn't known yet, so nothing is sent. Null and "" both mean that
  // there is none. With "T1" on the device and null in the state, the result is true. With null on
  // the device and "T1" in the state, it is true as well, and "" gets registered. With null on
  // both sides, it is false.
  return (
    state.cacheRestoreState === cacheRestoreState.RESTORED &&
    state.deepLinkPushState !== deepLinkPushState.REGISTERING_FCM_TOKEN &&
    !state.isFcmRegistrationFailed &&
    state.requestId === null &&
    deviceToken !== undefined &&
    (deviceToken || "") !== (state.fcmToken || "")
  );
}
