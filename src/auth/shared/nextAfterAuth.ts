import { emailVerificationType, userLoginStatus } from "../constants";
import {
  navigateBack,
  navigateToEmailConfirmation,
  navigateToEmailOtpConfirmation,
  navigateToMobileOtpConfirmation,
} from "../navigation";

/** The part of the store's state that determines the next step of signing in. */
export interface SignInSituation {
  userLoginStatus: number;
  emailVerificationType: number | null;
  isEmailVerified: boolean;
}

const steps = {
  emailConfirmation: navigateToEmailConfirmation,
  emailOtp: navigateToEmailOtpConfirmation,
  mobileOtp: navigateToMobileOtpConfirmation,
  /**
   * Signing in is complete. The learner returns to the previous screen, unless another screen has to open first, such
   * as the school's profile questions.
   */
  back: navigateBack,
} satisfies Record<string, (isUserLoggedIn: boolean) => void>;

export type StepAfterAuth = keyof typeof steps;

const emailSteps: Record<number, StepAfterAuth | undefined> = {
  [emailVerificationType.EMAIL_LINK]: "emailConfirmation",
  [emailVerificationType.EMAIL_OTP]: "emailOtp",
};

/**
 * Returns the next step of signing in: a pending confirmation, or else the return to the previous screen. Returns
 * undefined if there is nothing to open, for example because nobody is signed in.
 */
export function nextAfterAuth(situation: SignInSituation): StepAfterAuth | undefined {
  switch (situation.userLoginStatus) {
    case userLoginStatus.LOGGED_IN_EMAIL_VERIFICATION_PENDING:
      return situation.isEmailVerified ? undefined : emailSteps[situation.emailVerificationType ?? 0];
    case userLoginStatus.LOGGED_IN_MOBILE_VERIFICATION_PENDING:
      return "mobileOtp";
    case userLoginStatus.LOGGED_IN_VERIFIED:
    // The learner has signed in to pay, and returns to the checkout.
    case userLoginStatus.SIGNUP_TO_PAY_INPROGRESS:
      return "back";
    default:
      return undefined;
  }
}

export const takeStep = (step: StepAfterAuth, isUserLoggedIn: boolean): void => steps[step](isUserLoggedIn);
