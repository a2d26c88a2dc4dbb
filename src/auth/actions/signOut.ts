import { type DeviceType, notifications } from "@/core/constants";
import { learnerOf } from "@/core/identity";
import { crashReporter } from "@/core/log";
import type { Bundle } from "@/core/store";
import { authActions } from "../actionTypes";
import { API_URLS } from "../addresses";
import { removeCookie } from "../device/webSession";
import type { WebViewRedirect } from "../record/answers";
import { schoolAndDevice } from "./bodies";

declare global {
  interface StoreActions {
    /** With `hasNewPassword`, the learner's stored data, such as unsent drafts, is kept for their next sign-in. */
    doSignoutUser(hasNewPassword?: boolean): Promise<void>;
    doResetAuthState(): void;
    doSetAutTokenExpired(): void;
    doRestoreUser(learner: string): void;
    doSetUserDetails(
      profilePhoto: string | null | undefined,
      userEmail: string | null | undefined,
      userMobileNum: string | null | undefined,
      studentName: string | null | undefined,
      userId: number,
      isUserAccessedFromNativeApp: boolean | undefined,
      authToken: string,
      segmentId?: number | null,
      deviceType?: DeviceType,
    ): void;
  }
  interface StoreMessages {
    [authActions.SET_USER_DETAILS]: WebViewRedirect;
  }
}

const { USER_SIGNEDIN, USER_SIGNEDOUT, AUTH_TOKEN_EXPIRED, PASSWORD_CHANGED, CLEAR_CACHE } = notifications;

/**
 * Signs the learner out on this device without waiting for the server's response. The request still contains the auth
 * token, because it is created before the token is deleted.
 */
const doSignoutUser: Bundle["doSignoutUser"] =
  (hasNewPassword) =>
  async ({ dispatch, getState, httpApi }) => {
    if (learnerOf(getState().authenticationData))
      httpApi.delete(API_URLS.AUTH_SIGNOUT_URL, schoolAndDevice()).catch(() => undefined);
    try {
      removeCookie("authToken");
      if (hasNewPassword === true) dispatch({ type: PASSWORD_CHANGED });
      dispatch({ type: USER_SIGNEDOUT });
    } catch (error) {
      crashReporter.notify(error);
    }
  };

/**
 * Resets the sign-in data. If a learner is still signed in at this point, their session has ended because they signed
 * in on another device. The session is then also marked as expired.
 */
const doResetAuthState: Bundle["doResetAuthState"] =
  () =>
  ({ dispatch, getState }) => {
    if (learnerOf(getState().authenticationData)) dispatch({ type: AUTH_TOKEN_EXPIRED });
    dispatch({ type: USER_SIGNEDOUT });
    dispatch({ type: CLEAR_CACHE });
  };

/**
 * Marks the session as expired. This action is synchronous, so that the next rejected request doesn't mark the session
 * again.
 */
const doSetAutTokenExpired: Bundle["doSetAutTokenExpired"] =
  () =>
  ({ dispatch }) => {
    removeCookie("authToken");
    dispatch({ type: AUTH_TOKEN_EXPIRED });
    dispatch({ type: USER_SIGNEDOUT });
  };

const doRestoreUser: Bundle["doRestoreUser"] =
  (learner) =>
  ({ dispatch }) => {
    const data = JSON.parse(learner);
    dispatch({
      type: USER_SIGNEDIN,
      params: { userId: data.id, email: data.email, data, isRestoredFromAdmin: true },
    });
  };

const doSetUserDetails: Bundle["doSetUserDetails"] =
  (profilePhoto, userEmail, userMobileNum, studentName, userId, isUserAccessedFromNativeApp, ...more) =>
  ({ dispatch }) => {
    const [authToken, segmentId, deviceType] = more;
    dispatch({
      type: authActions.SET_USER_DETAILS,
      profilePhoto,
      userEmail,
      userMobileNum,
      studentName,
      userId,
      isUserAccessedFromNativeApp,
      authToken,
      segmentId,
      deviceType,
    });
  };

export const signOutActions = {
  doSignoutUser,
  doResetAuthState,
  doSetAutTokenExpired,
  doRestoreUser,
  doSetUserDetails,
} satisfies Partial<Bundle>;
