import { countryAbbrevation } from "@/core/constants";
import { OtpSentType } from "@/core/enums";
import { apiStatus, otpState, otpType } from "../constants";
import type { OtpStep } from "./models";

/** What the store knows, as far as the screen shows it. */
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

/** How many codes the platform sends in all. Messages abroad get lost more often. */
const mostCodes = ({ isInternationalOtpEnabled }: OtpSituation) => (isInternationalOtpEnabled ? 4 : 2);

/** The country that a school sells in is where its learners' phones are, as a rule. */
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

/** Whether the next code comes by a call: the platform offers one, or has called before. */
export const isNextByCall = (otpSentType: string, otpRetryOnCall: boolean): boolean =>
  otpRetryOnCall || otpSentType === OtpSentType.ON_CALL;

/** Everything that templates of this screen draw. */
export function constructData(situation: OtpSituation, step: OtpStep, currency: unknown) {
  const { otpResendCount: sent, otpSentType, otpRetryOnCall } = situation;
  const isEmailOtpType = step.otpType === otpType.EMAIL;
  return {
    isMobileVerified: situation.isMobileVerified,
    isEmailOtpType,
    isMobileOtptype: step.otpType === otpType.MOBILE,
    userEmail: situation.sharedUserEmail ?? "",
    // A learner who mended the stored number must read where the code really went.
    userMobileNumber: step.submittedUserMobileNumber || situation.userMobileNumber || "",
    phoneInputInitialCountry: countryFor(currency),
    authErrorMessage: situation.authErrorMessage ?? "",
    ...progressOf(situation, step),
    shouldOtpResendCount: sent < mostCodes(situation),
    /** Worth waiting for: there will be one more code after the next. Those by mail are not counted. */
    isOtpResendTimerAllowed: isEmailOtpType || sent < mostCodes(situation) - 1,
    otpSentType,
    otpRetryOnCall,
    isNextByCall: isNextByCall(otpSentType, otpRetryOnCall),
    otpResendCount: sent,
  };
}
