/*
 * Maps the actions of the sign-in requests to rules that return new sign-in data. An operation
 * enters `authState` when its request starts, and its success and failure rules must name the same
 * operation, because they change the status only while that operation is current or the state is
 * idle. Fetching the settings, signing in and signing up first abandon an unconfirmed sign-in,
 * while the other requests continue with the record they find. A successful sign-in has no rule
 * here, because the reducer handles it as a notification.
 */
import { type AuthData, isSignedIn } from "@/core/identity";
import type { Action, Changes } from "@/core/store";
import { authActions } from "../actionTypes";
import { type AuthState, authState, socialLoginType, type UserLoginType, userLoginType } from "../constants";
import { abandonSignIn, resumeSignIn } from "./leaving";
import { fail, type Rule, start, succeed } from "./outcomes";
import { setAuthConfigDataFromResponse, takeProfileUpdate } from "./updates";
import { handleEmailVerifySuccessResponse, handleOtpSuccessResponse } from "./verified";

const {
  FETCHING_CONFIG_DATA,
  SIGNING_IN,
  SIGNING_UP,
  RESETTING_PASSWORD,
  VERIFYING_MOBILE,
  VERIFYING_EMAIL,
  UPDATING_PROFILE,
  USER_DELETE,
} = authState;

/**
 * GitHub keeps its own type while the attempt is running, although the reducer stores the
 * completed sign-in as a Google one. Apple and other providers fall through to `GOOGLE_LOGIN`.
 */
function loginTypeOf(provider: number) {
  if (provider === socialLoginType.FACEBOOK_LOGIN) return userLoginType.FACEBOOK_LOGIN;
  return provider === socialLoginType.GITHUB_LOGIN ? userLoginType.GITHUB_LOGIN : userLoginType.GOOGLE_LOGIN;
}

/**
 * Starts an operation, and abandons an earlier sign-in that still needs a confirmation. Learners who are completely
 * signed in stay signed in.
 */
const begin =
  (operation: AuthState) =>
  (record: AuthData): AuthData =>
    start(operation)(abandonSignIn(record));

/**
 * `begin` runs first, so that the new way to sign in replaces the one that `abandonSignIn` keeps.
 * For a learner who is already signed in, only `attemptedLoginType` changes, and `userLoginType`
 * still tells how the present session began.
 */
function attempt(record: AuthData, operation: AuthState, way: UserLoginType): AuthData {
  const begun = begin(operation)(record);
  return { ...begun, attemptedLoginType: way, ...(!isSignedIn(record) && { userLoginType: way }) };
}

const byEmail = (operation: AuthState) => (record: AuthData) =>
  attempt(record, operation, userLoginType.EMAIL_LOGIN);

/**
 * Once the GitHub flag is set, a later start without it doesn't clear it. A completed sign-in or
 * an awaited social failure sets it to false.
 */
const startSocialSignIn: Rule<Action<typeof authActions.AUTH_SOCIAL_SIGNIN>> = (
  record,
  { loginType, data },
) => ({
  ...attempt(record, SIGNING_IN, loginTypeOf(loginType)),
  isGithubSignInInitiated: data?.isGithubSignInInitiated || record.isGithubSignInInitiated,
});

/** Updates the sign-in data when a request starts, succeeds or fails. */
export const operations: Changes<AuthData> = {
  [authActions.AUTH_FETCH_CONFIG_DATA]: begin(FETCHING_CONFIG_DATA),
  [authActions.AUTH_FETCH_CONFIG_DATA_SUCCESS]: succeed(FETCHING_CONFIG_DATA, (record, { data }) =>
    setAuthConfigDataFromResponse(record, data),
  ),
  [authActions.AUTH_FETCH_CONFIG_DATA_FAILED]: fail(FETCHING_CONFIG_DATA),
  [authActions.AUTH_SIGNIN_USER]: byEmail(SIGNING_IN),
  [authActions.AUTH_SIGNIN_FAILED]: fail(SIGNING_IN),
  [authActions.AUTH_SIGNUP_USER]: byEmail(SIGNING_UP),
  [authActions.AUTH_SIGNUP_FAILED]: fail(SIGNING_UP),
  [authActions.AUTH_SOCIAL_SIGNIN]: startSocialSignIn,
  [authActions.AUTH_SOCIAL_SIGNIN_FAILED]: fail(SIGNING_IN, { isGithubSignInInitiated: false }),
  [authActions.AUTH_RESET_PASSWORD]: start(RESETTING_PASSWORD),
  [authActions.AUTH_RESET_PASSWORD_SUCCESS]: succeed(RESETTING_PASSWORD, (record, { data }) => ({
    ...record,
    isAdmin: record.isAdmin || data?.is_admin === true,
  })),
  [authActions.AUTH_RESET_PASSWORD_FAILED]: fail(RESETTING_PASSWORD),
  [authActions.AUTH_REQUEST_OTP]: start(VERIFYING_MOBILE),
  [authActions.AUTH_REQUEST_OTP_SUCCESS]: succeed(
    VERIFYING_MOBILE,
    (record, { data, otpReqType, mobile, isEmailOtp }) =>
      handleOtpSuccessResponse(record, data, otpReqType, mobile, isEmailOtp),
  ),
  [authActions.AUTH_REQUEST_OTP_FAILED]: fail(VERIFYING_MOBILE),
  [authActions.AUTH_RESEND_CONFIRM_EMAIL]: start(VERIFYING_EMAIL),
  [authActions.AUTH_RESEND_CONFIRM_EMAIL_SUCCESS]: succeed(VERIFYING_EMAIL),
  [authActions.AUTH_RESEND_CONFIRM_EMAIL_FAILED]: fail(VERIFYING_EMAIL),
  // Resuming comes first, because it brings back the status stored in the unfinished copy. `start`
  // must then overwrite that status with the running e-mail check.
  [authActions.AUTH_CHECK_EMAIL_VERIFY_STATUS]: (record) => start(VERIFYING_EMAIL)(resumeSignIn(record)),
  // `data` is null for a visitor, who has opened a confirmation link without being signed in.
  [authActions.AUTH_CHECK_EMAIL_VERIFY_STATUS_SUCCESS]: succeed(VERIFYING_EMAIL, (record, { data }) =>
    data ? handleEmailVerifySuccessResponse(record, data) : record,
  ),
  [authActions.AUTH_CHECK_EMAIL_VERIFY_STATUS_FAILED]: fail(VERIFYING_EMAIL),
  [authActions.AUTH_UPDATE_PROFILE]: start(UPDATING_PROFILE),
  [authActions.AUTH_UPDATE_PROFILE_SUCCESS]: succeed(UPDATING_PROFILE, (record, action) => {
    // A missing, null or empty number keeps the stored one. `takeProfileUpdate` then receives the
    // same action for the rest of the update.
    const mobile = action.data?.values?.mobile;
    return takeProfileUpdate(mobile ? { ...record, userMobileNum: mobile } : record, action);
  }),
  [authActions.AUTH_UPDATE_PROFILE_FAILED]: fail(UPDATING_PROFILE),
  [authActions.USER_DELETE_REQUEST]: start(USER_DELETE),
  [authActions.USER_DELETE_FAILURE]: fail(USER_DELETE),
};
