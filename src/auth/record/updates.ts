import { PanStatus } from "@/core/enums";
import type { AuthData } from "@/core/identity";
import { signupTypes, userLoginStatus } from "../constants";
import type {
  ProfileResponse,
  ProfileUpdateResponse,
  SignupSettingsResponse,
  WebViewRedirect,
} from "./answers";
import type { Rule } from "./outcomes";

/**
 * Returns the new value of a field. If the response lacks the field, the known value is kept. Null means that the
 * learner has no value.
 */
const told = <Value>(value: Value | undefined, known: Value): Value => (value === undefined ? known : value);

export const updateProfileData = (record: AuthData, profile: ProfileResponse): AuthData => ({
  ...record,
  studentName: told(profile.name, record.studentName),
  userMobileNum: told(profile.mobile, record.userMobileNum),
  profilePhoto: told(profile.profile_photo, record.profilePhoto),
  isNewsLetterSubscribed: Boolean(told(profile.is_newsletter_subscribed, record.isNewsLetterSubscribed)),
  userDob: told(profile.dob, record.userDob),
  userPan: told(profile.pan, record.userPan),
});

/**
 * Updates the sign-in data after the learner has answered or skipped the profile questions. In both cases the profile
 * counts as complete. The name and the phone number only change if the questions were answered.
 */
export const handleProfileUpdateSuccessResponse = (
  record: AuthData,
  answer: ProfileUpdateResponse | null | undefined,
  isProfileSkipped: boolean | undefined,
): AuthData => ({
  ...record,
  ...(!isProfileSkipped && {
    studentName: told(answer?.user_data?.name, record.studentName),
    userMobileNum: told(answer?.user_data?.mobile, record.userMobileNum),
  }),
  isStudentFilledProfile: true,
});

interface TakenProfile {
  data?: ProfileUpdateResponse | null;
  isProfileSkipped?: boolean;
}

export const takeProfileUpdate: Rule<TakenProfile> = (record, { data, isProfileSkipped }) =>
  handleProfileUpdateSuccessResponse(record, data, isProfileSkipped);

export const setAuthConfigDataFromResponse = (
  record: AuthData,
  { signup_type }: SignupSettingsResponse,
): AuthData => ({ ...record, signupTypes: signup_type ?? signupTypes.NONE });

export const setUserDataFromWebViewRedirect = (record: AuthData, details: WebViewRedirect): AuthData => ({
  ...record,
  authToken: details.authToken,
  userLoginStatus: userLoginStatus.LOGGED_IN_VERIFIED,
  profilePhoto: details.profilePhoto ?? "",
  userEmail: details.userEmail ?? "",
  userMobileNum: details.userMobileNum ?? "",
  studentName: details.studentName ?? "",
  studentId: details.userId,
  isUserAccessedFromNativeApp: details.isUserAccessedFromNativeApp ?? false,
  segmentId: details.segmentId ?? 0,
  currentAccessingWebViewDeviceType: details.deviceType || record.currentAccessingWebViewDeviceType,
});

interface TaxId {
  pan: string;
  dob: string;
  name: string;
}

/**
 * Stores the tax id that the school's server has verified. It is not stored for visitors, because they have no account.
 */
export const withTaxId = (record: AuthData, { pan, dob, name }: TaxId): AuthData =>
  record.authToken
    ? { ...record, userPan: pan, userDob: dob, studentName: name, panStatus: PanStatus.VERIFIED }
    : record;
