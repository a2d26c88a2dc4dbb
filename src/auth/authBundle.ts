import type { AuthData } from "@/core/app-state";
import { getSchoolConfig } from "@/core/config";
import { navigatorScreens } from "@/core/constants";
import { type Bundle, createSelector } from "@/core/store";
import { accountActions } from "./actions/account";
import { confirmationActions } from "./actions/confirmation";
import { otpActions } from "./actions/otp";
import { passwordActions } from "./actions/passwords";
import { setterActions } from "./actions/setters";
import { signInActions } from "./actions/signIn";
import { signOutActions } from "./actions/signOut";
import { socialSignInActions } from "./actions/socialSignIn";
import { authActions } from "./actionTypes";
import { apiStatus, authState } from "./constants";
import { followAuthentication } from "./effects";
import { persistence } from "./persistence";
import { createAuthData } from "./record/createAuthData";
import { createReducer } from "./record/reducer";
import { restoreLoginStatus } from "./record/rules";
import { selectors } from "./selectors";

const signInScreens: readonly (string | null)[] = [
  navigatorScreens.SIGNIN,
  navigatorScreens.SIGN_IN_AUTH,
  navigatorScreens.SIGN_UP_AUTH,
];

const getSurroundings = () => ({
  now: Date.now(),
  isSegmentEnabled: Boolean(getSchoolConfig().segment_enabled),
});

/** A purchase does not outlive the process, so a buyer comes back as the learner that the token named. */
const initialRecord = (restored?: AuthData | null): AuthData =>
  restored
    ? restoreLoginStatus(restored, { type: authActions.SET_REAL_USER_LOGIN_STATUS })
    : createAuthData();

/** Who uses the app, and every way to become somebody else. */
export const authBundle = (restored?: AuthData | null): Bundle => ({
  name: "authenticationData",
  getReducer: () => createReducer(initialRecord(restored), getSurroundings),
  getMiddleware: () => followAuthentication,
  ...persistence,
  ...selectors,
  ...signInActions,
  ...socialSignInActions,
  ...signOutActions,
  ...setterActions,
  ...otpActions,
  ...confirmationActions,
  ...passwordActions,
  ...accountActions,
  reactorShouldFetchAuthConfigData: createSelector(
    "selectAuthenticationData",
    "selectAppTime",
    "selectNavigationCurrentScreen",
    (record, _now, screen) =>
      signInScreens.includes(screen) &&
      record.authState === authState.IDLE &&
      record.apiStatus === apiStatus.IDLE
        ? { actionCreator: "doFetchAuthConfigData" }
        : undefined,
  ),
});
