/*
 * Derives facts about the learner from the sign-in record and offers them to other features as
 * selectors. It has no reducer and owns no state: many selectors return one field of
 * `authenticationData`, and others combine the login status, the school config or the download
 * state. Some build on the results of others, so the link check in `selectSharedUserProfilePhoto`
 * also covers the photo in `selectSignedInLearner` and `selectSharedUserInfo`.
 */
import { getSchoolConfig } from "@/core/config";
import { scanDownloadState, urls } from "@/core/constants";
import { type AuthData, isSignedIn, userLoginStatus, userLoginType } from "@/core/identity";
import { type Bundle, createSelector, type Selector } from "@/core/store";
import type { PageLearner } from "@/core/webview";

export interface SharedUserInfo {
  isUserLoggedIn: boolean;
  isVerificationPending: boolean;
  /**
   * Null both if the learner has no photo and if `secureLink` refuses the link.
   */
  profilePhoto: string | null;
  name: string | null;
  email: string | null;
  mobile: string | null;
}

declare global {
  interface StoreSelectors {
    selectSharedIsUserLoggedIn: boolean;
    /** What the school's web pages may know about the learner. Empty for visitors and until the sign-in is complete. */
    selectSignedInLearner: PageLearner;
    selectSharedIsExchangeTokenUser: boolean;
    selectSharedIsUserIsActive: boolean;
    selectSharedIsUserVerificationPending: boolean;
    selectSharedIsWatermarkEnabled: boolean;
    selectSharedIsUserDataWaterMarkDisabled: boolean;
    selectSharedWaterMarkMsg: string | null;
    selectSharedWaterMarkStatus: number | null;
    selectSharedAuthToken: string | null;
    selectSharedIsUserAccessedFromNativeApp: boolean;
    selectSharedCurrentAccessingWebViewDeviceType: AuthData["currentAccessingWebViewDeviceType"];
    selectSharedUserProfilePhoto: string | null;
    selectSharedUserName: string | null;
    selectSharedUserId: number;
    selectSharedUserEmail: string | null;
    selectSharedUserMobileNum: string | null;
    selectSharedUserDob: string | null;
    selectSharedUserPan: string | null;
    selectSharedIsSocialLogin: boolean;
    selectSharedIsNewsLetterSubscribed: boolean;
    selectSharedIsSchoolLocked: boolean;
    selectSharedIsProfileBuildPending: boolean;
    selectSegmentSelectionPending: boolean;
    /**
     * `selectSharedUserSelectedDownloadDir` and `selectSharedIsFileScanCompleted` return undefined until the
     * store bundle for downloads has joined the store.
     */
    selectSharedUserSelectedDownloadDir: string | null | undefined;
    selectSharedIsFileScanCompleted: boolean | undefined;
    selectSharedUserInfo: SharedUserInfo;
  }
}

const {
  LOGGED_IN_VERIFIED,
  NOT_LOGGED_IN,
  LOGGED_IN_EMAIL_VERIFICATION_PENDING,
  LOGGED_IN_MOBILE_VERIFICATION_PENDING,
} = userLoginStatus;

const hasStatus = (state: StoreStates, ...statuses: number[]) =>
  statuses.includes(state.authenticationData.userLoginStatus);

/**
 * Scheme and host of the server, up to and including the first slash after the host. A base URL
 * with the path `/v1` loses the path but keeps that slash. It has to be part of the prefix,
 * because a longer host name with the same beginning would otherwise match too. The slash added
 * before the match covers a base URL without a path. If the base URL has no scheme, only HTTPS
 * links are accepted.
 */
const platformHost = /^\w+:\/\/[^/]+\//.exec(`${urls.API_BASE_URL}/`)?.[0] ?? "https://";

/** Returns null for insecure links. Links to the server's own host are allowed even if they don't use HTTPS. */
const secureLink = (link?: string | null) =>
  link?.startsWith("https://") || link?.startsWith(platformHost) ? link : null;

/**
 * The cast describes just the two fields used here. The result is undefined while the state has no
 * download data, so callers have to handle that.
 */
const downloadsOf = (state: StoreStates) =>
  state.downloadData as { userSelectedStorageDir?: string | null; scanDownloadsState?: number } | undefined;

/**
 * Stricter than `isSignedIn`: a learner with the status `SIGNUP_TO_PAY_INPROGRESS` is signed in
 * but not asked for a segment. A segment id of 0 counts as missing, like null.
 */
const isWithoutSegment: Selector<boolean> = (state) =>
  hasStatus(state, LOGGED_IN_VERIFIED) && !state.authenticationData.segmentId;

/** Settings for the school's segments, such as exams, as JSON. Undefined if the school has no segments. */
const segmentSettings: Selector<string | null | undefined> = () => {
  // The settings live in the school config and not in the state, so this selector ignores its
  // argument.
  const { segment_enabled, learner_segment } = getSchoolConfig();
  return segment_enabled ? learner_segment : undefined;
};

/**
 * Missing, empty or broken settings mean that no choice is offered, so a faulty text can't make
 * the selector throw. Any truthy value allows the choice: `{"allow_learner_selection":1}` gives
 * true, and `{}` gives false.
 */
function allowsSegmentChoice(settings?: string | null): boolean {
  if (!settings) return false;
  try {
    // `JSON.parse` returns null for the text "null".
    return Boolean(JSON.parse(settings)?.allow_learner_selection);
  } catch {
    console.log("segment config parse error");
    return false;
  }
}

/** Selectors for data about the learner that all features may use without depending on the sign-in code. */
export const sharedInfoBundle: Bundle = {
  name: "sharedInfo",
  // True for `LOGGED_IN_VERIFIED` and `SIGNUP_TO_PAY_INPROGRESS`, but false while a verification
  // is pending.
  selectSharedIsUserLoggedIn: (state) => isSignedIn(state.authenticationData),
  selectSignedInLearner: createSelector(
    (state: StoreStates) => state.authenticationData,
    "selectSharedUserProfilePhoto",
    (record, profilePic): PageLearner => {
      // The segment id is passed on in both cases. Everything else, including the auth token, is
      // added only after the `isSignedIn` check, so this order has to stay.
      const { segmentId } = record;
      if (!isSignedIn(record)) return { segmentId };
      const { userEmail, userMobileNum: mobileNumber, studentName: userName, authToken, studentId } = record;
      // The fields get the names that `PageLearner` uses. `profilePic` comes from the photo
      // selector and not from the record, so it has passed `secureLink`.
      return { userEmail, mobileNumber, userName, profilePic, authToken, userId: studentId, segmentId };
    },
  ),
  selectSharedIsExchangeTokenUser: (state) => state.authenticationData.isExchangeTokenUser,
  selectSharedIsUserIsActive: (state) => Boolean(state.userActivityData.isUserActive),
  // Covers only pending email or mobile verification. With
  // `LOGGED_IN_EMAIL_OTP_VERIFICATION_PENDING` the result is false, although the learner isn't
  // signed in either.
  selectSharedIsUserVerificationPending: (state) =>
    hasStatus(state, LOGGED_IN_EMAIL_VERIFICATION_PENDING, LOGGED_IN_MOBILE_VERIFICATION_PENDING),
  selectSharedIsWatermarkEnabled: (state) => state.authenticationData.isWatermarkEnabled,
  selectSharedIsUserDataWaterMarkDisabled: (state) => state.authenticationData.IsUserDataWaterMarkDisabled,
  selectSharedWaterMarkMsg: (state) => state.authenticationData.waterMarkMsg,
  selectSharedWaterMarkStatus: (state) => state.authenticationData.waterMarkStatus,
  selectSharedAuthToken: (state) => state.authenticationData.authToken,
  selectSharedIsUserAccessedFromNativeApp: (state) => state.authenticationData.isUserAccessedFromNativeApp,
  selectSharedCurrentAccessingWebViewDeviceType: (state) =>
    state.authenticationData.currentAccessingWebViewDeviceType,
  selectSharedUserProfilePhoto: (state) => secureLink(state.authenticationData.profilePhoto),
  selectSharedUserName: (state) => state.authenticationData.studentName,
  // `generateVisitorId` treats 0 as no user and then looks for another id.
  selectSharedUserId: (state) => state.authenticationData.studentId,
  selectSharedUserEmail: (state) => state.authenticationData.userEmail,
  selectSharedUserMobileNum: (state) => state.authenticationData.userMobileNum,
  selectSharedUserDob: (state) => state.authenticationData.userDob,
  selectSharedUserPan: (state) => state.authenticationData.userPan,
  selectSharedIsSocialLogin: ({ authenticationData: { userLoginType: type } }) =>
    type === userLoginType.GOOGLE_LOGIN || type === userLoginType.FACEBOOK_LOGIN,
  selectSharedIsNewsLetterSubscribed: (state) => state.authenticationData.isNewsLetterSubscribed,
  selectSharedIsSchoolLocked: (state) => state.authenticationData.isSchoolLocked,
  // Every status except `NOT_LOGGED_IN` qualifies, so a profile can be pending before the
  // verification is complete. `isProfileBuilderEnabled` can be a number such as 1, and `Boolean`
  // keeps a 0 from becoming the result.
  selectSharedIsProfileBuildPending: (state) =>
    !hasStatus(state, NOT_LOGGED_IN) &&
    Boolean(state.authenticationData.isProfileBuilderEnabled) &&
    !state.authenticationData.isStudentFilledProfile,
  selectSegmentSelectionPending: createSelector(
    isWithoutSegment,
    segmentSettings,
    (lacksSegment, settings) => lacksSegment && allowsSegmentChoice(settings),
  ),
  selectSharedUserSelectedDownloadDir: (state) => downloadsOf(state)?.userSelectedStorageDir,
  selectSharedIsFileScanCompleted: (state) => {
    const downloads = downloadsOf(state);
    // `&&` passes undefined on, which keeps a missing download state apart from false, a scan that
    // isn't completed.
    return downloads && downloads.scanDownloadsState === scanDownloadState.SCANNED;
  },
  selectSharedUserInfo: createSelector(
    "selectSharedIsUserLoggedIn",
    "selectSharedIsUserVerificationPending",
    "selectSharedUserProfilePhoto",
    "selectSharedUserName",
    "selectSharedUserEmail",
    "selectSharedUserMobileNum",
    (isUserLoggedIn, isVerificationPending, profilePhoto, name, email, mobile) => ({
      isUserLoggedIn,
      isVerificationPending,
      profilePhoto,
      name,
      email,
      mobile,
    }),
  ),
};
