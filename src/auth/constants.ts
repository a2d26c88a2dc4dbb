import type { ValueOf } from "@/core/constants";

export {
  AuthenticationType as authenticationType,
  OtpState as otpState,
  WaterMarkStatus,
} from "@/core/enums";
export { type UserLoginStatus, type UserLoginType, userLoginStatus, userLoginType } from "@/core/identity";

/** The sign-in operation that was started last. The value stays the same after the operation has ended. */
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

export const apiStatus = Object.freeze({ IDLE: 0, INPROGRESS: 1, SUCCESS: 2, FAILED: 3 } as const);
export type ApiStatus = ValueOf<typeof apiStatus>;

/** Bit mask of the ways to sign up that a school offers. */
export const signupTypes = Object.freeze({
  NONE: 0,
  EMAIL_LOGIN: 1,
  GOOGLE_LOGIN: 2,
  FACEBOOK_LOGIN: 4,
  APPLE_LOGIN: 8,
  GITHUB_LOGIN: 16,
} as const);

export const emailVerificationType = Object.freeze({ EMAIL_LINK: 1, EMAIL_OTP: 2 } as const);

/**
 * The numbers by which the school's server identifies the providers. `userLoginType` has different numbers for the same
 * providers.
 */
export const socialLoginType = Object.freeze({
  FACEBOOK_LOGIN: 1,
  GOOGLE_LOGIN: 2,
  APPLE_LOGIN: 3,
  GITHUB_LOGIN: 4,
} as const);
export type SocialLoginType = ValueOf<typeof socialLoginType>;

/** Bits of the claim `lok` in a token: the reasons why the learner can't use the school yet. */
export const authVerificationStatus = Object.freeze({
  LEARNER_VERIFIED: 0,
  LEARNER_EMAIL_MUST_VERIFY: 1,
  LEARNER_MOBILE_MUST_VERIFY: 2,
  SCHOOL_LOCKED_FOR_ADMIN: 4,
  SCHOOL_LOCKED_FOR_LEARNER: 8,
} as const);

/** Whether the e-mail screen is open for signing in or for signing up. */
export const emailAuthMode = Object.freeze({
  AUTH_MODE_NONE: 0,
  AUTH_MODE_SIGNIN: 1,
  AUTH_MODE_SIGNUP: 2,
} as const);
export type EmailAuthMode = ValueOf<typeof emailAuthMode>;

export const otpRequestType = Object.freeze({
  REQUEST_OTP: 0,
  REQUEST_RESEND_OTP: 1,
  VERIFY_OTP: 2,
  INVALID: 3,
} as const);
export type OtpRequestType = ValueOf<typeof otpRequestType>;

/** What a one-time password verifies. */
export const otpType = Object.freeze({ EMAIL: 1, MOBILE: 2 } as const);
export type OtpType = ValueOf<typeof otpType>;

export const emailVerificationState = Object.freeze({
  IDLE: 0,
  RESEND_EMAIL: 1,
  VERIFYING_EMAIL_STATUS: 2,
} as const);

export const profileFieldsStates = Object.freeze({
  IDLE: 0,
  FETCH_PROFILE_FIELDS_DATA: 1,
  UPDATE_PROFILE_FIELDS_DATA: 2,
} as const);
export type ProfileFieldsState = ValueOf<typeof profileFieldsStates>;

/** Kinds of answers to a profile question. */
export const DataType = Object.freeze({ TEXT: 1, NUMERIC: 2, DROPDOWN: 3, DATE: 4, RADIO: 5 } as const);
export type DataType = ValueOf<typeof DataType>;

/** The values of `DataType`, under the names that the validation rules use. */
export const profileDataType = Object.freeze({
  DATA_TYPE_STRING: 1,
  DATA_TYPE_INTEGER: 2,
  DATA_TYPE_DROPDOWN: 3,
  DATA_TYPE_DATE: 4,
  DATE_TYPE_RADIO: 5,
} as const);

/** The part of the account that a profile question fills in. */
export const FieldType = Object.freeze({ OTHERS: 0, EMAIL: 1, MOBILE: 2, NAME: 3 } as const);
export type FieldType = ValueOf<typeof FieldType>;

export const passwordLength = Object.freeze({ MIN_PASSWORD_LENGTH: 8, MAX_PASSWORD_LENGTH: 24 } as const);
export const userNameLength = Object.freeze({ MIN_USERNAME_LENGTH: 3, MAX_USERNAME_LENGTH: 20 } as const);

/** Storage key for the id of the learner who signed in last. */
export const LAST_USER_DETAILS_PERSIST_KEY = "userAndSchoolTAVOLastUID";
