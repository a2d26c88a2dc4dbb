import { type DeviceType, OS } from "@/core/constants";
import {
  type ApiStatus,
  type AuthState,
  apiStatus,
  authState,
  type EmailVerificationType,
  signupTypes,
  type UserLoginStatus,
  type UserLoginType,
  userLoginStatus,
  userLoginType,
} from "./authTables";

/** The learner's consent to an agreement that waits for a signature. */
export interface ConsentDetails {
  esignStatus?: string;
  schoolPageId?: number;
  userCourseId?: number;
  consentId?: number;
  purpose?: string;
  message?: string;
}

/** Where the operation that was last started stands. */
interface Operation {
  authState: AuthState;
  apiStatus: ApiStatus;
  /** Message of the last failed request. */
  currentErrorString: string | null;
  isGithubSignInInitiated: boolean;
}

interface Session {
  userLoginStatus: UserLoginStatus;
  /** The status that the token gave, while a purchase in progress stands in for it. */
  realUserLoginStatus?: UserLoginStatus;
  userLoginType: UserLoginType;
  /** When the learner signed in, in milliseconds. */
  userAuthenticatedTimeStamp: number;
  authToken: string | null;
  isAuthTokenExpired: boolean;
  urlToken: string | null;
  exchangeToken?: string;
  redirectionUrl: string;
  isExchangeTokenUser: boolean;
  /** The record came from another page, not from a sign-in. */
  isRestoredFromAdmin: boolean;
  isSchoolLocked: boolean;
  /** Token for the sibling product. */
  pellumoExchangeToken?: string;
  pellumoExchangeTokenError?: string;
  isUserAccessedFromNativeApp: boolean;
  currentAccessingWebViewDeviceType: DeviceType;
}

interface Learner {
  /** 0 when there is none. It says nothing of being signed in. */
  studentId: number;
  studentName: string | null;
  userEmail: string | null;
  emailStatus: number | string | null;
  userMobileNum: string | null;
  profilePhoto: string | null;
  userPan: string | null;
  userDob: string | null;
  /** A `PanStatus` value. */
  panStatus: number;
  /** A `userRole` value. */
  userRoleType?: number;
  userLanguageId: number | null;
  /** Null when none was ever chosen, 0 when it was removed. */
  segmentId: number | null;
  isAdmin: boolean;
  isAffiliate: boolean;
  isNewsLetterSubscribed: boolean;
  isNewSignUp?: boolean;
  isFreeCoursesEnrolled?: boolean;
  isProductAlreadyEnrolled?: boolean;
}

interface Verification {
  isMobileVerified: boolean;
  isEmailVerified: boolean;
  emailVerificationType: EmailVerificationType | null;
  isInternationalOtpEnabled: boolean;
  otpSessionId: number;
  otpResendCount: number;
  /** "text" or "on_call". */
  otpSentType: string;
  /** The next code may come by a call. */
  otpRetryOnCall: boolean;
  passwordResetToken: string | null;
  passwordResetUserId: number | string | null;
}

interface SchoolRules {
  /** Bits of `signupTypes`. */
  signupTypes: number;
  isProfileBuilderEnabled: boolean;
  isStudentFilledProfile: boolean;
  isWatermarkEnabled: boolean;
  /** The watermark shows no learner data. */
  IsUserDataWaterMarkDisabled: boolean;
  waterMarkMsg: string | null;
  /** A `WaterMarkStatus` value. */
  waterMarkStatus: number | null;
  isGlobalModalEnabled: boolean;
  consentDetails: ConsentDetails | null;
  postSigninRoute: null;
}

/** All that is known of the learner: the state under `authenticationData`, kept on the device as it stands. */
export interface AuthData extends Operation, Session, Learner, Verification, SchoolRules {}

declare global {
  interface StoreStates {
    authenticationData: AuthData;
  }
}

/** The record of nobody. */
export const createAuthData = (): AuthData => ({
  authState: authState.IDLE,
  apiStatus: apiStatus.IDLE,
  userLoginStatus: userLoginStatus.NOT_LOGGED_IN,
  userLoginType: userLoginType.INVALID,
  userAuthenticatedTimeStamp: 0,
  currentErrorString: null,
  isRestoredFromAdmin: false,
  emailVerificationType: null,
  redirectionUrl: "",
  isExchangeTokenUser: false,
  isProfileBuilderEnabled: false,
  signupTypes: signupTypes.NONE,
  authToken: null,
  isAuthTokenExpired: false,
  urlToken: null,
  isSchoolLocked: false,
  isWatermarkEnabled: false,
  IsUserDataWaterMarkDisabled: false,
  waterMarkMsg: null,
  waterMarkStatus: null,
  profilePhoto: null,
  userEmail: null,
  userMobileNum: null,
  studentId: 0,
  studentName: null,
  isMobileVerified: false,
  isEmailVerified: false,
  isStudentFilledProfile: false,
  isNewsLetterSubscribed: false,
  emailStatus: null,
  userPan: null,
  userDob: null,
  otpResendCount: 0,
  otpSessionId: 0,
  isInternationalOtpEnabled: false,
  otpSentType: "",
  otpRetryOnCall: false,
  passwordResetToken: null,
  postSigninRoute: null,
  passwordResetUserId: 0,
  segmentId: null,
  isUserAccessedFromNativeApp: false,
  currentAccessingWebViewDeviceType: OS,
  userLanguageId: null,
  isAdmin: false,
  isAffiliate: false,
  isGithubSignInInitiated: false,
  panStatus: 0,
  isGlobalModalEnabled: false,
  consentDetails: null,
});
