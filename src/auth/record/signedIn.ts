/*
 * Merges the server's answer to a sign-in into the learner's stored data.
 * `handleSigninSuccessResponse` copies the record and spreads partial records over it, most of
 * them built by a small function from one part of the answer, so a field that such a part leaves
 * out keeps its old value. `recordFor` prepares the record beforehand if it may belong to someone
 * else. No record is changed in place, and the time and the segment setting come in as arguments.
 */
import { EsignStatus } from "@/core/enums";
import type { AuthData } from "@/core/identity";
import { authVerificationStatus, userLoginStatus, WaterMarkStatus } from "../constants";
import type { ConsentAnswer, SignInResponse } from "./answers";
import { createAuthData } from "./createAuthData";
import { loginStatusOf, readLocks } from "./token";

export interface Surroundings {
  now: number;
  /**
   * If false, the answer's segment is ignored and the record keeps its `segmentId`.
   */
  isSegmentEnabled: boolean;
}

/**
 * Returns the stored sign-in data, as the basis for a new sign-in. If the stored data comes from another
 * learner, who began to sign in but didn't finish, everything that belongs to that learner is removed.
 */
export const recordFor = (record: AuthData, learnerId: number | undefined): AuthData =>
  record.studentId === learnerId
    ? record
    : {
        ...createAuthData(),
        authState: record.authState,
        segmentId: record.segmentId,
        signupTypes: record.signupTypes,
      };

/**
 * The text `null` gives false, but malformed JSON throws, which stops the whole sign-in update.
 */
const statusIn = (json: string): boolean => Boolean(JSON.parse(json)?.status);

function hasFilledProfile(profile: SignInResponse["profile"]): boolean {
  // A boolean counts as a filled profile whatever its value. Null, undefined and empty text don't,
  // and are never parsed.
  if (typeof profile === "boolean") return true;
  return profile ? statusIn(profile) : false;
}

/**
 * While a payment is in progress, `userLoginStatus` says so, and the status from the token goes to
 * `realUserLoginStatus`. Otherwise `realUserLoginStatus` is left out, so the record's value stays.
 */
function loginOf(token: string, inProgressPayment: unknown): Partial<AuthData> {
  const locks = readLocks(token);
  const status = loginStatusOf(locks);
  return {
    authToken: token,
    isSchoolLocked: Boolean(locks & authVerificationStatus.SCHOOL_LOCKED_FOR_LEARNER),
    ...(inProgressPayment
      ? { realUserLoginStatus: status, userLoginStatus: userLoginStatus.SIGNUP_TO_PAY_INPROGRESS }
      : { userLoginStatus: status }),
  };
}

/**
 * A missing status leaves the watermark enabled, because only `DISABLED` switches it off. In the
 * bit test it counts as 0, so `IsUserDataWaterMarkDisabled` becomes true.
 */
const watermarkOf = ({ wmark_status, wmark_msg }: SignInResponse): Partial<AuthData> => ({
  isWatermarkEnabled: wmark_status !== WaterMarkStatus.DISABLED,
  IsUserDataWaterMarkDisabled: !((wmark_status ?? 0) & WaterMarkStatus.ONLY_USER_DATA),
  waterMarkMsg: wmark_msg ?? null,
  waterMarkStatus: wmark_status ?? null,
});

function consentOf(consent: ConsentAnswer | null | undefined): Partial<AuthData> {
  // Without consent data, the `consentDetails` already in the record stay.
  if (!consent || Object.keys(consent).length === 0) return {};
  const { esign_status, school_page_id, user_course_id, id, purpose, message } = consent;
  // If `esign_status` is missing, this is falsy and spreading it adds nothing, so the modal's flag
  // keeps its value.
  const isUnsigned = esign_status && esign_status !== EsignStatus.ESIGN_SUCCESS;
  return {
    ...(isUnsigned && { isGlobalModalEnabled: true }),
    consentDetails: {
      esignStatus: esign_status,
      schoolPageId: school_page_id,
      userCourseId: user_course_id,
      consentId: id,
      purpose,
      message,
    },
  };
}

/**
 * A missing value still yields a field, for example null for `name` or 0 for `id`, so that the
 * spread replaces what the record held before. With an id of 0, the room commands send nothing.
 */
const learnerOf = (answer: SignInResponse): Partial<AuthData> => ({
  studentId: answer.id ?? 0,
  studentName: answer.name ?? null,
  userEmail: answer.email ?? null,
  userMobileNum: answer.mobile ?? null,
  profilePhoto: answer.profile_photo ?? null,
  userPan: answer.pan ?? null,
  userDob: answer.dob ?? null,
  panStatus: answer.pan_status ?? 0,
  userLanguageId: answer.preferred_language_id ?? null,
  userRoleType: answer.user_type,
  emailStatus: answer.email_status ?? null,
  emailVerificationType: answer.email_verification_type ?? null,
  isMobileVerified: Boolean(answer.is_mob_verified),
  isEmailVerified: Boolean(answer.is_email_confirmed),
  isInternationalOtpEnabled: Boolean(answer.otp_region),
  isNewsLetterSubscribed: Boolean(answer.is_newsletter_subscribed),
  isAffiliate: Boolean(answer.is_affiliate),
  isNewSignUp: Boolean(answer.is_new_signup),
  isFreeCoursesEnrolled: Boolean(answer.default_courses_enrolled),
  isProductAlreadyEnrolled: Boolean(answer.is_already_enrolled_to_product),
  isStudentFilledProfile: hasFilledProfile(answer.profile),
});

/**
 * Adds the server's response to the sign-in data. Throws an error if the response is invalid, so that the sign-in data
 * stays unchanged.
 */
export const handleSigninSuccessResponse = (
  record: AuthData,
  answer: SignInResponse,
  inProgressPayment: unknown,
  { now, isSegmentEnabled }: Surroundings,
): AuthData => ({
  ...record,
  ...loginOf(answer.token, inProgressPayment),
  urlToken: answer.url_token ?? null,
  redirectionUrl: answer.redirection_url ?? "",
  exchangeToken: answer.exchange_token,
  userAuthenticatedTimeStamp: now,
  ...learnerOf(answer),
  ...watermarkOf(answer),
  ...(answer.profile_builder_config && {
    isProfileBuilderEnabled: statusIn(answer.profile_builder_config),
  }),
  ...(isSegmentEnabled && { segmentId: answer.segment ?? null }),
  ...consentOf(answer.consent_details),
});
