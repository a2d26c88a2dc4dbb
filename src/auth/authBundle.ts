/*
 * Assembles the authentication bundle: its reducer and middleware, the persistence, the selectors
 * and the action groups from the neighbouring modules, all spread into one object. Where two
 * groups use the same key, the later spread wins. A reactor asks for the sign-up configuration
 * while a sign-in screen is showing and both status fields are idle, so it stays quiet once either
 * of them leaves that state.
 */
import { getSchoolConfig } from "@/core/config";
import { navigatorScreens } from "@/core/constants";
import { type AuthData, learnerOf } from "@/core/identity";
import { type Bundle, createSelector } from "@/core/store";
import { accountActions } from "./actions/account";
import { confirmationActions } from "./actions/confirmation";
import { otpActions } from "./actions/otp";
import { passwordActions } from "./actions/passwords";
import { setterActions } from "./actions/setters";
import { signInActions } from "./actions/signIn";
import { signOutActions } from "./actions/signOut";
import { socialSignInActions } from "./actions/socialSignIn";
import { apiStatus, authState } from "./constants";
import { followAuthentication } from "./effects";
import { persistence } from "./persistence";
import { createAuthData } from "./record/createAuthData";
import { createReducer } from "./record/reducer";
import { selectors } from "./selectors";

/**
 * The element type includes null so that `includes` accepts a current screen that is null.
 */
const signInScreens: readonly (string | null)[] = [
  navigatorScreens.SIGNIN,
  navigatorScreens.SIGN_IN_AUTH,
  navigatorScreens.SIGN_UP_AUTH,
];

/**
 * Passed to the reducer as a function, so the time and the setting are read on each call and not
 * frozen at start-up.
 */
const getSurroundings = () => ({
  now: Date.now(),
  isSegmentEnabled: Boolean(getSchoolConfig().segment_enabled),
});

/** The learner's identity, and all actions for signing in and out. */
export const authBundle = (restored?: AuthData | null): Bundle => ({
  name: "authenticationData",
  getReducer: () => createReducer(restored ?? createAuthData(), getSurroundings),
  // A signed-in learner without an id still gets a truthy name, "unnamed", so they aren't mistaken
  // for nobody.
  getLearner: (record: AuthData) => learnerOf(record) && (record.studentId || "unnamed"),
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
