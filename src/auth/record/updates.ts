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

/** A member that an answer leaves out says nothing; null says that the learner has none. */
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

/** A skipped profile counts as filled; the learner's data stay. */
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

/** A learner's answers that the platform has taken. */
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

/** Takes over what the platform confirmed of the learner's tax id. A visitor has no record to keep it in. */
export const withTaxId = (record: AuthData, { pan, dob, name }: TaxId): AuthData =>
  record.authToken
    ? { ...record, userPan: pan, userDob: dob, studentName: name, panStatus: PanStatus.VERIFIED }
    : record;
