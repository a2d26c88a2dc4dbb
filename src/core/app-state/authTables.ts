import type { ValueOf } from "@/core/constants";

/** How far the learner's sign-in has come. */
export const userLoginStatus = Object.freeze({
  NOT_LOGGED_IN: 0,
  LOGGED_IN_MOBILE_VERIFICATION_PENDING: 1,
  LOGGED_IN_EMAIL_VERIFICATION_PENDING: 2,
  LOGGED_IN_VERIFIED: 3,
  /** Reserved; nothing sets it. */
  LOGGED_IN_EMAIL_OTP_VERIFICATION_PENDING: 4,
  /** Signed in from a purchase that began signed out; the real status waits in `realUserLoginStatus`. */
  SIGNUP_TO_PAY_INPROGRESS: 5,
} as const);
export type UserLoginStatus = ValueOf<typeof userLoginStatus>;

/** How the learner signed in. */
export const userLoginType = Object.freeze({
  GOOGLE_LOGIN: 0,
  FACEBOOK_LOGIN: 1,
  EMAIL_LOGIN: 2,
  INVALID: 3,
  GITHUB_LOGIN: 4,
} as const);
export type UserLoginType = ValueOf<typeof userLoginType>;

/** The operation that authentication last started; it stays there after the outcome. */
export const authState = Object.freeze({
  IDLE: 0,
  FETCHING_CONFIG_DATA: 1,
  SIGNING_UP: 2,
  SIGNING_IN: 3,
  SIGNING_OUT: 4,
  VERIFYING_MOBILE: 5,
  VERIFYING_EMAIL: 6,
  FORGOT_PASSWORD_TOKEN_VERIFY: 7,
  RESETTING_PASSWORD: 8,
  UPDATING_PROFILE: 9,
  CHANGING_PASSWORD: 10,
  USER_DELETE: 11,
} as const);
export type AuthState = ValueOf<typeof authState>;

/** How the request of that operation stands. */
export const apiStatus = Object.freeze({
  IDLE: 0,
  INPROGRESS: 1,
  SUCCESS: 2,
  FAILED: 3,
} as const);
export type ApiStatus = ValueOf<typeof apiStatus>;

/** Bits of the sign-up kinds that a school allows. */
export const signupTypes = Object.freeze({
  NONE: 0,
  EMAIL_LOGIN: 1,
  GOOGLE_LOGIN: 2,
  FACEBOOK_LOGIN: 4,
  APPLE_LOGIN: 8,
  GITHUB_LOGIN: 16,
} as const);

/** How the school confirms an e-mail address. */
export const emailVerificationType = Object.freeze({
  EMAIL_LINK: 1,
  EMAIL_OTP: 2,
} as const);
export type EmailVerificationType = ValueOf<typeof emailVerificationType>;
