import type { OtpType } from "../constants";
import type { constructData } from "./constructData";

/** Lets the screen's callbacks read and change the text of the phone number field. */
export interface PhoneReference {
  /** The number with its calling code and without spaces. */
  getValue(): string;
  setValue(number: string): void;
}

export interface OtpConfirmCallbacks {
  onRequestOtp(phone: PhoneReference): void;
  onRequestResendOtp(phone: PhoneReference): void;
  /** `notify` is called when the code was correct. */
  onSubmitOtp(phone: PhoneReference, code: string, notify: () => void): void;
  onMobileNumberEdit(): void;
  onExitFromOtpVerification(): boolean;
}

/** The part of the screen's state that is not in the store. */
export interface OtpStep {
  currentOtpState: number;
  otpType: OtpType | 0;
  submittedUserMobileNumber: string;
}

export type OtpConfirmData = ReturnType<typeof constructData>;

export interface OtpConfirmProps {
  data: OtpConfirmData;
  callbacks: OtpConfirmCallbacks;
}
