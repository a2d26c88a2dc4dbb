/*
 * Holds the small authentication actions that need little or no work before they reach the store.
 * Those that only pass a value on are made by `setter`, which turns a function that builds an
 * action into an action creator returning a thunk. The others are written out because they log,
 * catch errors or make a request.
 */
import type { Failed } from "@/core/app-state";
import type { DeviceType } from "@/core/constants";
import type { ConsentDetails } from "@/core/identity";
import { crashReporter } from "@/core/log";
import type { Action, Bare, Bundle, Thunk } from "@/core/store";
import { authActions, pellumoActions } from "../actionTypes";
import { API_URLS } from "../addresses";
import type { SignupSettingsResponse } from "../record/answers";

declare global {
  interface StoreActions {
    doSetRealUserLoginStatus(): void;
    doSetAuthToken(authToken: string): void;
    doClearAuthData(): void;
    doRestartAuthentication(): void;
    doSetWebViewInfo(deviceType: DeviceType, isUserAccessedFromNativeApp: boolean): void;
    doSetShowGlobalModal(isShown: boolean): void;
    doSetEsignConsentDetails(consent: ConsentDetails): void;
    doRestoreSignupSetting(settings: SignupSettingsResponse): void;
    doGetPellumoToken(): Promise<void>;
  }
  // The payload key differs between these messages (`data`, `authToken`, `response`), so a reducer
  // has to read the key that belongs to the type.
  interface StoreMessages {
    [authActions.SET_REAL_USER_LOGIN_STATUS]: Bare;
    [authActions.AUTH_SET_TOKEN]: { authToken: string };
    [authActions.AUTH_CLEAR_AUTH_DATA]: Bare;
    [authActions.AUTH_RESET_TO_INITIAL_STATE]: Bare;
    [authActions.SET_WEB_VIEW_INFO]: {
      data: { deviceType: DeviceType; isUserAccessedFromNativeApp: boolean };
    };
    [authActions.SHOW_GLOBAL_MODAL]: { data: boolean };
    [authActions.SET_CONSENT_DETAILS]: { data: ConsentDetails };
    [authActions.SET_USER_LANGUAGE_ID]: { data: number };
    [pellumoActions.GET_PELLUMO_TOKEN_SUCCESS]: { response?: { pellumo_login_token?: string } | null };
    [pellumoActions.GET_PELLUMO_TOKEN_FAILED]: Partial<Failed>;
  }
}

/**
 * Works in three calls: `make` is fixed once, the arguments come from the caller, and the store
 * supplies `dispatch`. For example, `doSetAuthToken("abc")` dispatches `{ type: AUTH_SET_TOKEN,
 * authToken: "abc" }`. `void` discards what `dispatch` returns, so callers get undefined.
 */
const setter =
  <Args extends unknown[]>(make: (...args: Args) => Action) =>
  (...args: Args): Thunk<void> =>
  ({ dispatch }) =>
    void dispatch(make(...args));

export const setterActions = {
  doSetRealUserLoginStatus:
    () =>
    ({ dispatch }) => {
      console.log("dologinstatusreset");
      dispatch({ type: authActions.SET_REAL_USER_LOGIN_STATUS });
    },
  doSetAuthToken: setter((authToken: string) => ({ type: authActions.AUTH_SET_TOKEN, authToken })),
  doClearAuthData: setter(() => ({ type: authActions.AUTH_CLEAR_AUTH_DATA })),
  doRestartAuthentication: setter(() => ({ type: authActions.AUTH_RESET_TO_INITIAL_STATE })),
  doSetWebViewInfo: setter((deviceType: DeviceType, isUserAccessedFromNativeApp: boolean) => ({
    type: authActions.SET_WEB_VIEW_INFO,
    data: { deviceType, isUserAccessedFromNativeApp },
  })),
  doSetShowGlobalModal: setter((data: boolean) => ({ type: authActions.SHOW_GLOBAL_MODAL, data })),
  doSetEsignConsentDetails: setter((data: ConsentDetails) => ({
    type: authActions.SET_CONSENT_DETAILS,
    data,
  })),
  doRestoreSignupSetting:
    (data) =>
    ({ dispatch }) => {
      // An exception raised while these settings are applied is reported and goes no further, so
      // the caller carries on as if the call had succeeded. This is why the action isn't made with
      // `setter`.
      try {
        dispatch({ type: authActions.AUTH_FETCH_CONFIG_DATA_SUCCESS, data });
      } catch (error) {
        crashReporter.notify(error);
      }
    },
  doGetPellumoToken:
    () =>
    async ({ dispatch, httpApi }) => {
      // The `try` spans the dispatch as well as the request, so an exception during the success
      // action also leads to the failure action. The returned promise then still resolves.
      try {
        const { response } = await httpApi.get(API_URLS.GET_PELLUMO_TOKEN);
        dispatch({ type: pellumoActions.GET_PELLUMO_TOKEN_SUCCESS, response });
      } catch (reason) {
        // A reason without an `error` field, such as a plain exception, yields undefined here,
        // which is why the failure message is declared as `Partial<Failed>`.
        const { error } = reason as Partial<Failed>;
        dispatch({ type: pellumoActions.GET_PELLUMO_TOKEN_FAILED, error });
      }
    },
} satisfies Partial<Bundle>;
