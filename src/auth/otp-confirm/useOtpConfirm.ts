import { useState } from "react";
import { getCustomerConfig } from "@/core/config";
import { useAppStore, useStore } from "@/core/store";
import {
  type OtpRequestType,
  type OtpType,
  otpRequestType,
  otpState,
  otpType,
  userLoginStatus,
} from "../constants";
import { nextAfterAuth, type SignInSituation } from "../shared/nextAfterAuth";
import { outcomeOf } from "../shared/outcome";
import { useGoOn } from "../shared/useGoOn";
import { useReturnToChooser } from "../shared/useReturnToChooser";
import { constructData, isNextByCall } from "./constructData";
import type { OtpConfirmProps, PhoneReference } from "./models";

const { LOGGED_IN_EMAIL_VERIFICATION_PENDING, LOGGED_IN_MOBILE_VERIFICATION_PENDING } = userLoginStatus;

/**
 * The confirmation that the school's server still requires, by login status. It takes precedence over the type in the
 * route parameters.
 */
const pendingTypes: Record<number, OtpType | undefined> = {
  [LOGGED_IN_EMAIL_VERIFICATION_PENDING]: otpType.EMAIL,
  [LOGGED_IN_MOBILE_VERIFICATION_PENDING]: otpType.MOBILE,
};

const stateAfter = {
  [otpRequestType.REQUEST_OTP]: otpState.REQUESTED_OTP,
  [otpRequestType.REQUEST_RESEND_OTP]: otpState.REQUESTED_RESEND_OTP,
  [otpRequestType.VERIFY_OTP]: otpState.VERIFYING_OTP,
} as const;

/**
 * Returns the next step after a code was verified. If the phone number is still unconfirmed, this screen
 * stays open, because it also verifies phone numbers. If the e-mail address is still unconfirmed, the next
 * screen asks the learner to open the link in the confirmation e-mail.
 */
function nextAfterOtp(situation: SignInSituation) {
  if (situation.userLoginStatus === LOGGED_IN_MOBILE_VERIFICATION_PENDING) return undefined;
  const isMailPending = situation.userLoginStatus === LOGGED_IN_EMAIL_VERIFICATION_PENDING;
  return isMailPending ? "emailConfirmation" : nextAfterAuth(situation);
}

/** Returns `ask`, which requests or submits a code, and the state of the last such request. */
function useRequests(type: OtpType | 0) {
  const store = useAppStore();
  const [currentOtpState, setOtpState] = useState<number>(otpState.IDLE);
  const [submittedUserMobileNumber, setSubmitted] = useState("");
  const ask = (request: keyof typeof stateAfter & OtpRequestType, phone: PhoneReference, code?: string) => {
    const isEmail = type === otpType.EMAIL;
    const typed = store.selectIsMobileVerified() ? store.selectUserMobileNumber() : phone.getValue();
    const number = isEmail ? null : typed;
    const session = isEmail || request === otpRequestType.REQUEST_OTP ? 0 : store.selectOtpSessionId();
    const email = isEmail ? store.selectSharedUserEmail() : null;
    setOtpState(stateAfter[request]);
    setSubmitted(number ?? "");
    const way = store.selectOtpSentType();
    const isCall = isNextByCall(way, store.selectOtpRetryOnCall());
    const learner = store.selectSharedUserId();
    const asked = store.doRequestOtp(request, number, session, code, isEmail, email, learner, way, isCall);
    return outcomeOf(store, asked);
  };
  return { currentOtpState, submittedUserMobileNumber, ask, rest: () => setOtpState(otpState.IDLE) };
}

export function useOtpConfirm(otpFromNav: OtpType | 0): OtpConfirmProps {
  const situation = useStore(
    "selectAuthApiStatus",
    "selectAuthErrorMessage",
    "selectIsMobileVerified",
    "selectUserMobileNumber",
    "selectSharedUserEmail",
    "selectOtpResendCount",
    "selectIsInternationalOtpEnabled",
    "selectOtpSentType",
    "selectOtpRetryOnCall",
    "selectUserLoginStatus",
  );
  const type = pendingTypes[situation.userLoginStatus] ?? otpFromNav;
  const { ask, rest, ...progress } = useRequests(type);
  const leave = useReturnToChooser();
  const goOn = useGoOn(nextAfterOtp);
  // Errors can be ignored here, because the screen shows the error from the store.
  const shown = () => undefined;
  return {
    data: constructData(situation, { ...progress, otpType: type }, getCustomerConfig().CURRENCY),
    callbacks: {
      onRequestOtp: (phone) => void ask(otpRequestType.REQUEST_OTP, phone).catch(shown),
      onRequestResendOtp: (phone) => void ask(otpRequestType.REQUEST_RESEND_OTP, phone).catch(shown),
      onSubmitOtp: (phone, code, notify) =>
        void ask(otpRequestType.VERIFY_OTP, phone, code).then(() => {
          notify();
          rest();
          goOn();
        }, shown),
      onMobileNumberEdit: rest,
      onExitFromOtpVerification: leave,
    },
  };
}
