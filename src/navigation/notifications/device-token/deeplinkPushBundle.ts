import { cacheVersions } from "@/core/constants";
import { type Bundle, createSelector } from "@/core/store";
import { deepLinkPushActions } from "../../links/deepLinkState";
import { currentDeviceToken } from "../notificationData";
import { NAME, PERSIST_KEY, registrationActions } from "./actions";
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
}

/** Registers the device's push token on the school's server, together with the learner who uses the device. */
export const deeplinkPushBundle: Bundle = {
  name: NAME,
  getReducer: () => reduceRegistration,
  // These members are reset when the learner changes, because the device has to be registered for the next learner,
  // and a pending request belongs to the previous learner.
  learnerState: { members: ["fcmToken", "isFcmRegistrationFailed", "requestId"], stored: [PERSIST_KEY] },
  persistActions: [
    deepLinkPushActions.REGISTER_FCM_TOKEN_SUCCESS,
    deepLinkPushActions.REGISTER_FCM_TOKEN_FAILED,
    deepLinkPushActions.FCM_TOKEN_MODIFIED,
  ],
  persistVersion: cacheVersions.DEEPLINK_PUSH_VERSION,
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
  // The device's token is not in the store, so `selectAppTime` makes this selector run again from time to
  // time.
  reactorShouldRegisterFcmToken: createSelector(
    (state: StoreStates) => state.deepLinkPushData,
    "selectSharedIsUserLoggedIn",
    "selectSharedIsUserVerificationPending",
    "selectSharedUserEmail",
    "selectSharedUserId",
    "selectAppTime",
    (registration, isLoggedIn, isPending, email, userId) => {
      const token = currentDeviceToken();
      return shouldRegister(registration, token)
        ? { actionCreator: "doRegisterFcmToken", args: [isLoggedIn, isPending, email, userId, token ?? null] }
        : undefined;
    },
  ),

  ...registrationActions,
};
