import { countryAbbrevation } from "@/core/constants";
import { OtpSentType } from "@/core/enums";
import { apiStatus, otpState, otpType } from "../constants";
import type { OtpStep } from "./models";

export interface OtpSituation {
  authApiStatus: number;
  authErrorMessage: string | null;
  isMobileVerified: boolean;
  userMobileNumber: string | null;
  sharedUserEmail: string | null;
  otpResendCount: number;
  isInternationalOtpEnabled: boolean;
  otpSentType: string;
  otpRetryOnCall: boolean;
}

/**
 * The maximum number of codes that a learner can request. It is higher if the school allows international phone
 * numbers, because more messages to these numbers get lost.
 */
const mostCodes = ({ isInternationalOtpEnabled }: OtpSituation) => (isInternationalOtpEnabled ? 4 : 2);

/** Guesses the country of the learner's phone number from the school's currency. */
const countryFor = (currency: unknown) => (countryAbbrevation[Number(currency)] ?? "IN").toLowerCase();

function progressOf({ authApiStatus, isMobileVerified }: OtpSituation, step: OtpStep) {
  const { IDLE, REQUESTED_OTP } = otpState;
  const isFirst = step.currentOtpState === REQUESTED_OTP;
  const isRequestOtpError = isFirst && authApiStatus === apiStatus.FAILED;
  const isUnderWay = authApiStatus === apiStatus.INPROGRESS && step.currentOtpState !== IDLE;
  return {
    isRequestOtpError,
    shouldAllowOtpVerification: step.currentOtpState !== IDLE && !isRequestOtpError,
    isPhoneInputDisabled: isMobileVerified || (step.currentOtpState !== IDLE && !isRequestOtpError),
    isAuthApiFailed: authApiStatus === apiStatus.FAILED,
    isSubmitOtpLoading: isFirst && isUnderWay && step.otpType === otpType.MOBILE,
    isVerifying: isUnderWay && step.currentOtpState === otpState.VERIFYING_OTP,
    isUnderWay,
  };
}

/** Whether the next code comes by a phone call, because the server offers a call or has already called. */
export const isNextByCall = (otpSentType: string, otpRetryOnCall: boolean): boolean =>
  otpRetryOnCall || otpSentType === OtpSentType.ON_CALL;

export function constructData(situation: OtpSituation, step: OtpStep, currency: unknown) {
  const { otpResendCount: sent, otpSentType, otpRetryOnCall } = situation;
  const isEmailOtpType = step.otpType === otpType.EMAIL;
  return {
    isMobileVerified: situation.isMobileVerified,
    isEmailOtpType,
    isMobileOtptype: step.otpType === otpType.MOBILE,
    userEmail: situation.sharedUserEmail ?? "",
    // If the learner has corrected the stored number, the code was sent to the corrected one.
    userMobileNumber: step.submittedUserMobileNumber || situation.userMobileNumber || "",
    phoneInputInitialCountry: countryFor(currency),
    authErrorMessage: situation.authErrorMessage ?? "",
    ...progressOf(situation, step),
    shouldOtpResendCount: sent < mostCodes(situation),
    /**
     * Whether requesting another code restarts the countdown. For phone numbers, it only restarts if the learner can
     * request a further code afterwards.
     */
    isOtpResendTimerAllowed: isEmailOtpType || sent < mostCodes(situation) - 1,
    otpSentType,
    otpRetryOnCall,
    isNextByCall: isNextByCall(otpSentType, otpRetryOnCall),
    otpResendCount: sent,
  };
}
