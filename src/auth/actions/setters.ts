import type { DeviceType } from "@/core/constants";
import type { ConsentDetails } from "@/core/identity";
import { crashReporter } from "@/core/log";
import type { Bundle } from "@/core/store";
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
}

const setter =
  <Args extends unknown[]>(type: string, members?: (...args: Args) => object) =>
  (...args: Args) =>
  ({ dispatch }: { dispatch: (action: { type: string }) => unknown }): void =>
    void dispatch({ type, ...members?.(...args) });

const setReal = setter(authActions.SET_REAL_USER_LOGIN_STATUS);

export const setterActions = {
  doSetRealUserLoginStatus: () => (context) => {
    console.log("dologinstatusreset");
    setReal()(context);
  },
  doSetAuthToken: setter(authActions.AUTH_SET_TOKEN, (authToken: string) => ({ authToken })),
  doClearAuthData: setter(authActions.AUTH_CLEAR_AUTH_DATA),
  doRestartAuthentication: setter(authActions.AUTH_RESET_TO_INITIAL_STATE),
  doSetWebViewInfo: setter(
    authActions.SET_WEB_VIEW_INFO,
    (deviceType: DeviceType, isUserAccessedFromNativeApp: boolean) => ({
      data: { deviceType, isUserAccessedFromNativeApp },
    }),
  ),
  doSetShowGlobalModal: setter(authActions.SHOW_GLOBAL_MODAL, (data: boolean) => ({ data })),
  doSetEsignConsentDetails: setter(authActions.SET_CONSENT_DETAILS, (data: ConsentDetails) => ({ data })),
  doRestoreSignupSetting:
    (data) =>
    ({ dispatch }) => {
      try {
        dispatch({ type: authActions.AUTH_FETCH_CONFIG_DATA_SUCCESS, data });
      } catch (error) {
        crashReporter.notify(error);
      }
    },
  doGetPellumoToken:
    () =>
    async ({ dispatch, httpApi }) => {
      try {
        const { response } = await httpApi.get(API_URLS.GET_PELLUMO_TOKEN);
        dispatch({ type: pellumoActions.GET_PELLUMO_TOKEN_SUCCESS, response });
      } catch (reason) {
        const { error } = reason as { error?: unknown };
        dispatch({ type: pellumoActions.GET_PELLUMO_TOKEN_FAILED, error });
      }
    },
} satisfies Partial<Bundle>;
