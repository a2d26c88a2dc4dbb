import type { OtpType } from "../constants";
import type { constructData } from "./constructData";

/** The number in the form, as the screen's callbacks read and set it. */
export interface PhoneReference {
  /** With the calling code, without blanks. */
  getValue(): string;
  setValue(number: string): void;
}

export interface OtpConfirmCallbacks {
  onRequestOtp(phone: PhoneReference): void;
  onRequestResendOtp(phone: PhoneReference): void;
  /** `notify` tells the learner that the code was right. */
  onSubmitOtp(phone: PhoneReference, code: string, notify: () => void): void;
  onMobileNumberEdit(): void;
  onExitFromOtpVerification(): boolean;
}

/** The screen's own progress. */
export interface OtpStep {
  currentOtpState: number;
  otpType: OtpType | 0;
  submittedUserMobileNumber: string;
}

export type OtpConfirmData = ReturnType<typeof constructData>;

/** What a template of this screen is given. */
export interface OtpConfirmProps {
  data: OtpConfirmData;
  callbacks: OtpConfirmCallbacks;
}
