import { authActions } from "../actionTypes";
import { authState, socialLoginType, userLoginStatus, userLoginType } from "../constants";
import { fail, type Rule, start, succeed } from "./outcomes";
import { setAuthConfigDataFromResponse, takeProfileUpdate } from "./updates";
import { handleEmailVerifySuccessResponse, handleOtpSuccessResponse } from "./verified";

const { NOT_LOGGED_IN, LOGGED_IN_VERIFIED, SIGNUP_TO_PAY_INPROGRESS } = userLoginStatus;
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
const signedOut = { userLoginStatus: NOT_LOGGED_IN };
const byEmail = { ...signedOut, userLoginType: userLoginType.EMAIL_LOGIN };

function loginTypeOf(provider: number) {
  if (provider === socialLoginType.FACEBOOK_LOGIN) return userLoginType.FACEBOOK_LOGIN;
  return provider === socialLoginType.GITHUB_LOGIN ? userLoginType.GITHUB_LOGIN : userLoginType.GOOGLE_LOGIN;
}

const startSocialSignIn: Rule = (record, { type, loginType, data }) => ({
  ...start(SIGNING_IN, signedOut)(record, { type }),
  userLoginType: loginTypeOf(loginType),
  isGithubSignInInitiated: data?.isGithubSignInInitiated || record.isGithubSignInInitiated,
});

/** Learners can open the sign-in screens while signed in, for example by an invite; that signs nobody out. */
const startConfigFetch: Rule = (record, action) => {
  const status = record.userLoginStatus;
  const isSignedIn = status === LOGGED_IN_VERIFIED || status === SIGNUP_TO_PAY_INPROGRESS;
  return start(FETCHING_CONFIG_DATA, isSignedIn ? undefined : signedOut)(record, action);
};

/** What requests make of the record: each begins one operation and ends it. */
export const operations: Record<string, Rule> = {
  [authActions.AUTH_FETCH_CONFIG_DATA]: startConfigFetch,
  [authActions.AUTH_FETCH_CONFIG_DATA_SUCCESS]: succeed(FETCHING_CONFIG_DATA, (record, { data }) =>
    setAuthConfigDataFromResponse(record, data),
  ),
  [authActions.AUTH_FETCH_CONFIG_DATA_FAILED]: fail(FETCHING_CONFIG_DATA),
  [authActions.AUTH_SIGNIN_USER]: start(SIGNING_IN, byEmail),
  [authActions.AUTH_SIGNIN_FAILED]: fail(SIGNING_IN, signedOut),
  [authActions.AUTH_SIGNUP_USER]: start(SIGNING_UP, byEmail),
  [authActions.AUTH_SIGNUP_FAILED]: fail(SIGNING_UP, signedOut),
  [authActions.AUTH_SOCIAL_SIGNIN]: startSocialSignIn,
  [authActions.AUTH_SOCIAL_SIGNIN_FAILED]: fail(SIGNING_IN, { ...signedOut, isGithubSignInInitiated: false }),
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
  [authActions.AUTH_CHECK_EMAIL_VERIFY_STATUS]: start(VERIFYING_EMAIL),
  [authActions.AUTH_CHECK_EMAIL_VERIFY_STATUS_SUCCESS]: succeed(VERIFYING_EMAIL, (record, { data }) =>
    handleEmailVerifySuccessResponse(record, data),
  ),
  [authActions.AUTH_CHECK_EMAIL_VERIFY_STATUS_FAILED]: fail(VERIFYING_EMAIL),
  [authActions.AUTH_UPDATE_PROFILE]: start(UPDATING_PROFILE),
  [authActions.AUTH_UPDATE_PROFILE_SUCCESS]: succeed(UPDATING_PROFILE, (record, action) => {
    const mobile = action.data?.values?.mobile;
    return takeProfileUpdate(mobile ? { ...record, userMobileNum: mobile } : record, action);
  }),
  [authActions.AUTH_UPDATE_PROFILE_FAILED]: fail(UPDATING_PROFILE),
  [authActions.USER_DELETE_REQUEST]: start(USER_DELETE),
  [authActions.USER_DELETE_FAILURE]: fail(USER_DELETE),
};
