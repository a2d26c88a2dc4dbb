import type { DeviceType } from "@/core/constants";

/** The server's response to every kind of sign-in or sign-up. Every field except the token may be missing. */
export interface SignInResponse {
  /** A JSON web token. */
  token: string;
  id?: number;
  url_token?: string | null;
  redirection_url?: string | null;
  exchange_token?: string;
  email_status?: unknown;
  is_affiliate?: boolean;
  wmark_status?: number;
  wmark_msg?: string | null;
  /** JSON whose `status` is true if the school asks profile questions. */
  profile_builder_config?: string | null;
  /** JSON whose `status` tells if the profile questions are answered. A boolean, even false, means yes. */
  profile?: string | boolean | null;
  profile_photo?: string | null;
  name?: string | null;
  email?: string | null;
  mobile?: string | null;
  username?: string | null;
  is_mob_verified?: boolean;
  is_email_confirmed?: boolean;
  otp_region?: unknown;
  is_newsletter_subscribed?: unknown;
  email_verification_type?: number | null;
  segment?: number | null;
  segment_path?: string | null;
  preferred_language_id?: number | null;
  user_type?: number;
  pan?: string | null;
  dob?: string | null;
  pan_status?: number;
  is_new_signup?: boolean;
  default_courses_enrolled?: boolean;
  is_already_enrolled_to_product?: boolean;
  consent_details?: ConsentAnswer | null;
  school_id?: number;
}

export interface ConsentAnswer {
  esign_status?: string;
  school_page_id?: number;
  user_course_id?: number;
  id?: number;
  purpose?: string;
  message?: string;
}

export interface OtpResponse {
  otp?: { id?: number; send_count?: number; sent_type?: string; retry_on_call?: boolean };
  /** The learner's new token, if the code was correct. */
  jwt?: string;
}

export interface EmailStatusResponse {
  jwt?: string;
}

export interface SignupSettingsResponse {
  signup_type?: number;
  /** JSON text of the type `SignupSettings`. */
  signup_settings?: string | null;
}

export interface ProfileUpdateResponse {
  values?: { mobile?: string | null };
  user_data?: { name?: string | null; mobile?: string | null };
}

/** The response to a profile edit in the account settings. */
export interface ProfileResponse {
  name?: string | null;
  mobile?: string | null;
  profile_photo?: string | null;
  is_newsletter_subscribed?: unknown;
  dob?: string | null;
  pan?: string | null;
}

/** The learner's data from another app that shows this app in a web view. */
export interface WebViewRedirect {
  authToken: string;
  profilePhoto?: string | null;
  userEmail?: string | null;
  userMobileNum?: string | null;
  studentName?: string | null;
  userId: number;
  isUserAccessedFromNativeApp?: boolean;
  segmentId?: number | null;
  deviceType?: DeviceType;
}
