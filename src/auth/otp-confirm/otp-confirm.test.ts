/*
 * Tests constructData as a plain function, without a store or a component. The tables start from a
 * shared situation and step, override a few values and compare the derived flags.
 */
import { apiStatus, otpState, otpType } from "../constants";
import { constructData } from "./constructData";

const situation = {
  authApiStatus: apiStatus.IDLE,
  authErrorMessage: null,
  isMobileVerified: false,
  userMobileNumber: "+919800000000",
  sharedUserEmail: null,
  otpResendCount: 0,
  isInternationalOtpEnabled: false,
  otpSentType: "text",
  otpRetryOnCall: false,
};
/**
 * The cast widens the type of the state, so that the tests can replace it with other states.
 */
const step = {
  currentOtpState: otpState.IDLE as number,
  otpType: otpType.MOBILE,
  submittedUserMobileNumber: "",
};

// The limit is 2 codes for domestic numbers and 4 with international ones. Abroad, after 2 codes,
// 2 < 4 allows another and 2 < 3 restarts the countdown. After 3 codes, 3 < 4 still allows one,
// but 3 < 3 is false, so the countdown stays off. This holds for the phone type in the shared
// step; with the e-mail type the countdown flag is true at any count.
test.each([
  ["domestic", false, 1, true, false],
  ["domestic", false, 2, false, false],
  ["abroad", true, 2, true, true],
  ["abroad", true, 3, true, false],
  ["abroad", true, 4, false, false],
])("%s (abroad: %s) after %i codes: another %s, with a countdown %s", (_, isAbroad, sent, another, timer) => {
  const data = constructData(
    { ...situation, isInternationalOtpEnabled: isAbroad, otpResendCount: sent },
    step,
    2,
  );
  expect([data.shouldOtpResendCount, data.isOtpResendTimerAllowed]).toEqual([another, timer]);
});

// Either condition is enough: "text" with an offered call gives true, and "on_call" does so
// without an offer.
test.each([
  ["text", false, false],
  ["text", true, true],
  ["on_call", false, true],
  ["", false, false],
])("after a code by %p, with a call offered: %s, the next comes by call: %s", (way, isOffered, isCall) => {
  const sent = { ...situation, otpSentType: way, otpRetryOnCall: isOffered };
  expect(constructData(sent, step, 2).isNextByCall).toBe(isCall);
});

const { REQUESTED_OTP, VERIFYING_OTP, REQUESTED_RESEND_OTP } = otpState;
const { INPROGRESS, SUCCESS, FAILED, IDLE } = apiStatus;

// Only a failure of the first request leads back to the request step. A failed resend or
// verification keeps the code step open. Waiting is true only while the first request for a phone
// code is in progress.
test.each([
  [REQUESTED_OTP, INPROGRESS, true, true, false],
  [REQUESTED_OTP, SUCCESS, true, false, false],
  [REQUESTED_OTP, IDLE, true, false, false],
  [REQUESTED_OTP, FAILED, false, false, true],
  [REQUESTED_RESEND_OTP, FAILED, true, false, false],
  [VERIFYING_OTP, FAILED, true, false, false],
])("in step %i with the status %i", (currentOtpState, authApiStatus, isCodeStep, isWaiting, isError) => {
  const data = constructData({ ...situation, authApiStatus }, { ...step, currentOtpState }, 2);
  expect([data.shouldAllowOtpVerification, data.isSubmitOtpLoading, data.isRequestOtpError]).toEqual([
    isCodeStep,
    isWaiting,
    isError,
  ]);
});

// The currency is converted with Number, so "5" and 5 give the same country. An undefined currency
// becomes NaN and falls back to "in".
test.each([
  [2, "in"],
  ["5", "gb"],
  [undefined, "in"],
  [999, "in"],
])("for a school with the currency %s, the phone field starts with the country %s", (currency, country) => {
  expect(constructData(situation, step, currency).phoneInputInitialCountry).toBe(country);
});
