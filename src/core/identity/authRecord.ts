import type { DeviceType, ValueOf } from "@/core/constants";

export const userLoginStatus = Object.freeze({
  NOT_LOGGED_IN: 0,
  LOGGED_IN_MOBILE_VERIFICATION_PENDING: 1,
  LOGGED_IN_EMAIL_VERIFICATION_PENDING: 2,
  LOGGED_IN_VERIFIED: 3,
  LOGGED_IN_EMAIL_OTP_VERIFICATION_PENDING: 4,
  /**
   * The learner started a purchase as a visitor and signed in to continue it. When the purchase ends, the real status
   * replaces this value.
   */
  SIGNUP_TO_PAY_INPROGRESS: 5,
} as const);
export type UserLoginStatus = ValueOf<typeof userLoginStatus>;

export const userLoginType = Object.freeze({
  GOOGLE_LOGIN: 0,
  FACEBOOK_LOGIN: 1,
  EMAIL_LOGIN: 2,
  INVALID: 3,
  GITHUB_LOGIN: 4,
} as const);
export type UserLoginType = ValueOf<typeof userLoginType>;

/** Why the last request for signing in or for changing the account failed. */
export interface Refusal {
  /** One of `apiErrorCodes`, or an HTTP status. */
  errorCode: number;
  errorMessage: string;
  errorResponse?: unknown;
}

interface SignIn {
  /** The operation that was started last. `apiStatus` is the state of its request. */
  authState: number;
  apiStatus: number;
  userLoginStatus: UserLoginStatus;
  userLoginType: UserLoginType;
  /** Type of the latest sign-in attempt. A signed-in learner's new attempt doesn't change `userLoginType`. */
  attemptedLoginType?: UserLoginType;
  /** Time of the last successful sign-in in milliseconds. */
  userAuthenticatedTimeStamp: number;
  refusal: Refusal | null;
  isRestoredFromAdmin: boolean;
  emailVerificationType: number | null;
  redirectionUrl: string;
  isExchangeTokenUser: boolean;
  exchangeToken?: string;
  /** The learner's real sign-in status, while `userLoginStatus` is `SIGNUP_TO_PAY_INPROGRESS`. */
  realUserLoginStatus?: UserLoginStatus;
  isNewSignUp?: boolean;
  isFreeCoursesEnrolled?: boolean;
  isProductAlreadyEnrolled?: boolean;
  /** Bit mask of the sign-up methods that the school allows. */
  signupTypes: number;
  authToken: string | null;
  isAuthTokenExpired: boolean;
  urlToken: string | null;
  isGithubSignInInitiated: boolean;
  pellumoExchangeToken?: string;
  pellumoExchangeTokenError?: string;
  postSigninRoute: null;
}

interface SchoolRules {
  isSchoolLocked: boolean;
  /** Truthy if the school has additional profile questions that learners have to answer. */
  isProfileBuilderEnabled: boolean | number;
  isWatermarkEnabled: boolean;
  IsUserDataWaterMarkDisabled: boolean;
  waterMarkMsg: string | null;
  waterMarkStatus: number | null;
}

interface Learner {
  /** 0 for a visitor. */
  studentId: number;
  studentName: string | null;
  userEmail: string | null;
  userMobileNum: string | null;
  profilePhoto: string | null;
  userPan: string | null;
  userDob: string | null;
  panStatus: number;
  isMobileVerified: boolean;
  isEmailVerified: boolean;
  isStudentFilledProfile: boolean;
  isNewsLetterSubscribed: boolean;
  emailStatus: unknown;
  /**
   * The segment, such as an exam or a year, that the learner has chosen. Null if the learner never chose one,
   * 0 after the choice was removed.
   */
  segmentId: number | null;
  userLanguageId: number | null;
  userRoleType?: number;
  isAdmin: boolean;
  isAffiliate: boolean;
}

interface Codes {
  otpResendCount: number;
  otpSessionId: number;
  isInternationalOtpEnabled: boolean;
  otpSentType: string;
  otpRetryOnCall: boolean;
  passwordResetToken: string | null;
  passwordResetUserId: number | string;
}

export interface ConsentDetails {
  esignStatus?: string;
  schoolPageId?: number;
  userCourseId?: number;
  consentId?: number | string;
  purpose?: string;
  message?: string;
}

interface Surroundings {
  isUserAccessedFromNativeApp: boolean;
  currentAccessingWebViewDeviceType: DeviceType;
  /** Whether the e-sign consent dialog is to be shown. */
  isGlobalModalEnabled: boolean;
  consentDetails: ConsentDetails | null;
}

/** Who uses the app: a learner or a visitor. The record is stored, so that it survives a restart of the app. */
export interface AuthData extends SignIn, SchoolRules, Learner, Codes, Surroundings {
  /**
   * A sign-in that the learner interrupted before confirming the e-mail address. The link in the confirmation mail
   * continues it.
   */
  unfinished?: AuthData;
}

declare global {
  interface StoreStates {
    authenticationData: AuthData;
  }
}
