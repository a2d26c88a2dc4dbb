import type { ValueOf } from "./table";

/** Sign-in providers of the sign-in screen's buttons. */
export const AuthTypes = Object.freeze({
  SCHOOL: "SCHOOL",
  GOOGLE: "GOOGLE",
  FACEBOOK: "FACEBOOK",
  WHATSAPP: "WHATSAPP",
  GITHUB: "GITHUB",
} as const);
export type AuthTypes = ValueOf<typeof AuthTypes>;

/** Whether a learner signs in with an e-mail address or a user name. */
export const AuthenticationType = Object.freeze({
  EMAIL: 1,
  USER_NAME: 2,
} as const);
export type AuthenticationType = ValueOf<typeof AuthenticationType>;

/** The fields of the change-password screen. */
export const PasswordType = Object.freeze({
  OLD_PASSWORD: 1,
  NEW_PASSWORD: 2,
  CONFIRM_PASSWORD: 3,
} as const);
export type PasswordType = ValueOf<typeof PasswordType>;

export const EmailStatus = Object.freeze({
  INVALID: 0,
  VALID: 1,
  UNKNOWN: 2,
} as const);
export type EmailStatus = ValueOf<typeof EmailStatus>;

export const OtpState = Object.freeze({
  IDLE: 0,
  REQUESTED_OTP: 1,
  REQUESTED_RESEND_OTP: 2,
  VERIFYING_OTP: 3,
} as const);
export type OtpState = ValueOf<typeof OtpState>;

export const OtpSentType = Object.freeze({
  TEXT: "text",
  ON_CALL: "on_call",
} as const);
export type OtpSentType = ValueOf<typeof OtpSentType>;

export const LanguageStates = Object.freeze({
  INITIAL: 0,
  LANGUAGE_FETCH: 1,
  LANGUAGE_SWITCH: 2,
  USER_LANGUAGE_SWITCH: 3,
  USER_LANGUAGE_FETCH: 4,
} as const);
export type LanguageStates = ValueOf<typeof LanguageStates>;

/** Labels for the e-signature states of a legal document. */
export const LegalDocsStatus = Object.freeze({
  esign_required: "Required",
  esign_success: "Successful",
  esign_failed: "Failed",
  esign_pending: "Pending",
} as const);

/**
 * The watermark setting, a bit mask. Every value except `DISABLED` enables the watermark. The bit `ONLY_USER_DATA` adds
 * the learner's own data to it.
 */
export const WaterMarkStatus = Object.freeze({
  DISABLED: 0,
  ONLY_MESSAGE: 1,
  ONLY_USER_DATA: 2,
  ALL: 3,
} as const);
export type WaterMarkStatus = ValueOf<typeof WaterMarkStatus>;
