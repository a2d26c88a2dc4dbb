import { cacheRestoreState, notifications, type ValueOf } from "@/core/constants";
import { type Action, type Changes, changeBy } from "@/core/store";
import { apiStatus, deepLinkPushActions, deepLinkPushState } from "../../links/deepLinkState";

export interface DeepLinkAndPushData {
  deepLinkPushState: ValueOf<typeof deepLinkPushState>;
  apiStatus: ValueOf<typeof apiStatus>;
  currentErrorString: string | null;
  seoTitleToIdMap: Record<string, number>;
  /** The link that the screen in front was opened with. */
  navigateUrl?: string | null;
  /** What the platform knows this device by. */
  fcmToken: string | null;
  isFcmRegistrationFailed: boolean;
  cacheRestoreState: ValueOf<typeof cacheRestoreState>;
  /** The registration under way. */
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
  [notifications.NAVIGATION_CHANGED]: (_, { params }) => ({
    deepLinkPushState: deepLinkPushState.IDLE,
    apiStatus: apiStatus.IDLE,
    currentErrorString: null,
    navigateUrl: params.navigateUrl,
    isFcmRegistrationFailed: false,
  }),
  // Another registration may have begun meanwhile.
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
  const change = changeBy(changes, state, action);
  return change ? { ...state, ...change } : state;
}

/** Whether the platform has to hear of another token than it knows. No token is "" to the platform. */
export function shouldRegister(state: DeepLinkAndPushData, deviceToken: string | null | undefined): boolean {
  return (
    state.cacheRestoreState === cacheRestoreState.RESTORED &&
    state.deepLinkPushState !== deepLinkPushState.REGISTERING_FCM_TOKEN &&
    !state.isFcmRegistrationFailed &&
    state.requestId === null &&
    deviceToken !== undefined &&
    (deviceToken || "") !== (state.fcmToken || "")
  );
}
