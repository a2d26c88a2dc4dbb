/*
 * Provides the selectors that read the sign-in data from the store. The table `members` maps a
 * selector's name to a field, and both the types and the functions are derived from it, so a plain
 * selector needs just one entry there. Selectors that need a default value or combine several
 * sources are written by hand in `selectors`, and their types are declared by hand too.
 */
import type { AuthData } from "@/core/identity";
import { type Bundle, createSelector } from "@/core/store";

/** Selectors that return a field of the sign-in data unchanged. */
const members = {
  selectAuthState: "authState",
  selectAuthApiStatus: "apiStatus",
  selectAuthRefusal: "refusal",
  selectUserLoginStatus: "userLoginStatus",
  selectRealUserLoginStatus: "realUserLoginStatus",
  selectUserLoginType: "userLoginType",
  selectAttemptedLoginType: "attemptedLoginType",
  selectSignedInSince: "userAuthenticatedTimeStamp",
  selectAuthToken: "authToken",
  selectIsAuthTokenExpired: "isAuthTokenExpired",
  selectUserMobileNumber: "userMobileNum",
  selectUserEmail: "userEmail",
  selectEmailStatus: "emailStatus",
  selectEmailVerificationType: "emailVerificationType",
  selectSupportedSignupTypes: "signupTypes",
  selectPasswordResetToken: "passwordResetToken",
  selectPasswordResetUserId: "passwordResetUserId",
  selectOtpSessionId: "otpSessionId",
  selectOtpResendCount: "otpResendCount",
  selectOtpRetryOnCall: "otpRetryOnCall",
  selectOtpSentType: "otpSentType",
  selectIsInternationalOtpEnabled: "isInternationalOtpEnabled",
  selectIsProfileBuilderEnabled: "isProfileBuilderEnabled",
  selectIsNewProfileBuilderEnabled: "isProfileBuilderEnabled",
  selectIsStudentFilledProfile: "isStudentFilledProfile",
  selectSegmentId: "segmentId",
  selectUserLanguageId: "userLanguageId",
  selectUserRoleType: "userRoleType",
  selectIsAdmin: "isAdmin",
  selectIsAffiliate: "isAffiliate",
  selectCurrentAccessingWebViewDeviceType: "currentAccessingWebViewDeviceType",
  selectRedirectionUrl: "redirectionUrl",
  selectIsNewSignUp: "isNewSignUp",
  selectIsFreeCoursesEnrolled: "isFreeCoursesEnrolled",
  selectIsProdtctAlreadyEnrolled: "isProductAlreadyEnrolled",
  selectPanStatus: "panStatus",
  selectShowGlobalModal: "isGlobalModalEnabled",
  selectConsentDetails: "consentDetails",
} as const satisfies Record<`select${string}`, keyof AuthData>;

/**
 * Looks up each selector's type through its field, so `selectPanStatus` gets the type of
 * `AuthData["panStatus"]`.
 */
type MemberSelectors = { [Name in keyof typeof members]: AuthData[(typeof members)[Name]] };

/**
 * Adds these selectors to the app-wide interface. A selector written by hand below needs its entry
 * here, with the same name and a matching type.
 */
declare global {
  interface StoreSelectors extends MemberSelectors {
    selectAuthenticationData: AuthData;
    selectAuthErrorMessage: string | null;
    selectIsEmailVerified: boolean;
    selectIsMobileVerified: boolean;
    selectPellumoExchangeToken: string;
    selectIsGithubSignInInitiated: boolean;
    /**
     * For example, an own segment of 7 gives 7. An own segment of 0 counts as none: with a picked
     * segment of 4, a visitor gets 4 and a signed-in learner gets null.
     */
    selectUserSegmentId: number | null;
  }
}

/**
 * Turns each table entry into a function, so `selectUserEmail` reads
 * `state.authenticationData.userEmail`. `Object.fromEntries` loses the exact names, so the cast
 * restores them; the compiler doesn't check that it is right.
 */
const memberSelectors = Object.fromEntries(
  Object.entries(members).map(([name, member]) => [
    name,
    (state: StoreStates) => state.authenticationData[member],
  ]),
) as Pick<Bundle, keyof MemberSelectors>;

/**
 * `satisfies` checks the selectors but keeps their exact types. Because of `Partial`, a selector
 * that is declared above but left out here isn't reported.
 */
export const selectors = {
  ...memberSelectors,
  // Updates copy the whole record even if one field changes, so this result changes more often
  // than that of a selector for a single field.
  selectAuthenticationData: (state) => state.authenticationData,
  // Sign-in data that was stored by an older version of the app may lack these fields.
  selectAuthErrorMessage: (state) => state.authenticationData.refusal?.errorMessage ?? null,
  selectIsEmailVerified: (state) => Boolean(state.authenticationData.isEmailVerified),
  selectIsMobileVerified: (state) => Boolean(state.authenticationData.isMobileVerified),
  // A missing or null token becomes an empty string, so callers needn't handle null.
  selectPellumoExchangeToken: (state) => state.authenticationData.pellumoExchangeToken ?? "",
  selectIsGithubSignInInitiated: (state) => state.authenticationData.isGithubSignInInitiated ?? false,
  /**
   * Id of the segment, such as an exam or a year, that the learner has chosen. A segment that was chosen
   * before signing in is only used while nobody is signed in.
   */
  selectUserSegmentId: createSelector(
    "selectSegmentId",
    "selectVisitorSegmentId",
    "selectSharedIsUserLoggedIn",
    (own, picked, isSignedIn) => own || (!isSignedIn && picked) || null,
  ),
} satisfies Partial<Bundle>;
