import type { DeviceType, ValueOf } from "@/core/constants";

/** How far a learner's sign-in has come. */
export const userLoginStatus = Object.freeze({
  NOT_LOGGED_IN: 0,
  LOGGED_IN_MOBILE_VERIFICATION_PENDING: 1,
  LOGGED_IN_EMAIL_VERIFICATION_PENDING: 2,
  LOGGED_IN_VERIFIED: 3,
  LOGGED_IN_EMAIL_OTP_VERIFICATION_PENDING: 4,
  /** Signed in from a purchase that began signed out. */
  SIGNUP_TO_PAY_INPROGRESS: 5,
} as const);
export type UserLoginStatus = ValueOf<typeof userLoginStatus>;

/** How a learner signed in. */
export const userLoginType = Object.freeze({
  GOOGLE_LOGIN: 0,
  FACEBOOK_LOGIN: 1,
  EMAIL_LOGIN: 2,
  INVALID: 3,
  GITHUB_LOGIN: 4,
} as const);
export type UserLoginType = ValueOf<typeof userLoginType>;

/** How the last request failed. The record takes it whole, so that screens can tell one answer from another. */
export interface Refusal {
  /** One of `apiErrorCodes`, or an HTTP status. */
  errorCode: number;
  errorMessage: string;
  /** What the platform sent along. */
  errorResponse?: unknown;
}

interface SignIn {
  /** The operation last started, and the state of its request. */
  authState: number;
  apiStatus: number;
  userLoginStatus: UserLoginStatus;
  userLoginType: UserLoginType;
  /** Of the sign-in that was tried last, perhaps while somebody else was signed in. */
  attemptedLoginType?: UserLoginType;
  /** Milliseconds of the last successful sign-in. */
  userAuthenticatedTimeStamp: number;
  refusal: Refusal | null;
  isRestoredFromAdmin: boolean;
  emailVerificationType: number | null;
  redirectionUrl: string;
  isExchangeTokenUser: boolean;
  exchangeToken?: string;
  /** The status that the token gave, while a purchase's own stands in for it. */
  realUserLoginStatus?: UserLoginStatus;
  isNewSignUp?: boolean;
  isFreeCoursesEnrolled?: boolean;
  isProductAlreadyEnrolled?: boolean;
  /** Bit set of the ways to sign up that the school allows. */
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
  /** True-like when the school's profile builder is on. */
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
  /** Null when none was ever set, 0 after it was removed. */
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

/** Who uses the app: the one copy of the learner's identity, kept on the device between starts. */
export interface AuthData extends SignIn, SchoolRules, Learner, Codes, Surroundings {
  /** A sign-in that was left before its address was confirmed. The link in the mail takes it up again. */
  unfinished?: AuthData;
}

declare global {
  interface StoreStates {
    authenticationData: AuthData;
  }
}
