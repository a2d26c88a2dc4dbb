import { emailVerificationType, userLoginStatus } from "../constants";
import {
  navigateBack,
  navigateToEmailConfirmation,
  navigateToEmailOtpConfirmation,
  navigateToMobileOtpConfirmation,
} from "../navigation";

/** What the store knows of a learner who is signing in. */
export interface SignInSituation {
  userLoginStatus: number;
  emailVerificationType: number | null;
  isEmailVerified: boolean;
}

const steps = {
  emailConfirmation: navigateToEmailConfirmation,
  emailOtp: navigateToEmailOtpConfirmation,
  mobileOtp: navigateToMobileOtpConfirmation,
  /** Done: the learner returns to where signing in began, unless the school has questions first. */
  back: navigateBack,
} satisfies Record<string, (isUserLoggedIn: boolean) => void>;

export type StepAfterAuth = keyof typeof steps;

const emailSteps: Record<number, StepAfterAuth | undefined> = {
  [emailVerificationType.EMAIL_LINK]: "emailConfirmation",
  [emailVerificationType.EMAIL_OTP]: "emailOtp",
};

/**
 * The next step of signing in, such as the confirmation of an address. None before the sign-in and after the last
 * step.
 */
export function nextAfterAuth(situation: SignInSituation): StepAfterAuth | undefined {
  switch (situation.userLoginStatus) {
    case userLoginStatus.LOGGED_IN_EMAIL_VERIFICATION_PENDING:
      return situation.isEmailVerified ? undefined : emailSteps[situation.emailVerificationType ?? 0];
    case userLoginStatus.LOGGED_IN_MOBILE_VERIFICATION_PENDING:
      return "mobileOtp";
    case userLoginStatus.LOGGED_IN_VERIFIED:
    // Whoever signed in to pay goes on paying.
    case userLoginStatus.SIGNUP_TO_PAY_INPROGRESS:
      return "back";
    default:
      return undefined;
  }
}

export const takeStep = (step: StepAfterAuth, isUserLoggedIn: boolean): void => steps[step](isUserLoggedIn);
