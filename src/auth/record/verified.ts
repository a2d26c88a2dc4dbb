import type { AuthData } from "@/core/identity";
import { otpRequestType } from "../constants";
import type { EmailStatusResponse, OtpResponse } from "./answers";
import { loginStatusOf, mustVerifyEmail, readLocks } from "./token";

/**
 * Stores a new token, and the login status that it contains, for example that another confirmation is still pending.
 * `isSchoolLocked` stays the same, because it is only updated when the learner signs in.
 */
const withToken = (record: AuthData, jwt: string | undefined): AuthData => ({
  ...record,
  userLoginStatus: loginStatusOf(readLocks(jwt)),
  authToken: jwt as string,
});

function afterSending(record: AuthData, { otp }: OtpResponse, isResend: boolean, isEmailOtp?: boolean) {
  if (!otp) return record;
  return {
    ...record,
    ...(!isResend && { otpSessionId: otp.id || 0 }),
    ...(!(isResend && isEmailOtp) && { otpResendCount: otp.send_count ?? 0 }),
    otpSentType: otp.sent_type ?? "",
    otpRetryOnCall: otp.retry_on_call ?? false,
  };
}

export function handleOtpSuccessResponse(
  record: AuthData,
  answer: OtpResponse,
  otpReqType: number,
  mobile?: string | null,
  isEmailOtp?: boolean,
): AuthData {
  if (otpReqType === otpRequestType.REQUEST_OTP) return afterSending(record, answer, false, isEmailOtp);
  if (otpReqType === otpRequestType.REQUEST_RESEND_OTP) return afterSending(record, answer, true, isEmailOtp);
  const confirmed = isEmailOtp
    ? { isEmailVerified: true }
    : { isMobileVerified: true, userMobileNum: mobile ?? null };
  return { ...withToken(record, answer.jwt), ...confirmed };
}

export const handleEmailVerifySuccessResponse = (
  record: AuthData,
  { jwt }: EmailStatusResponse,
): AuthData => ({ ...withToken(record, jwt), isEmailVerified: !mustVerifyEmail(jwt) });
