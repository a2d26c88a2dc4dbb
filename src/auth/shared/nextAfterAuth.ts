import { emailVerificationType, userLoginStatus } from "../constants";
import {
  navigateBack,
  navigateToEmailConfirmation,
  navigateToEmailOtpConfirmation,
  navigateToMobileOtpConfirmation,
  navigateToProfileBuilder,
  navigateToSegment,
} from "../navigation";

/** What the store knows of a learner who is signing in. */
export interface SignInSituation {
  userLoginStatus: number;
  emailVerificationType: number | null;
  isEmailVerified: boolean;
  /** The school's questions come first. */
  sharedIsProfileBuildPending: boolean;
  /** The learner has to say what to learn. */
  segmentSelectionPending: boolean;
}

const steps = {
  emailConfirmation: navigateToEmailConfirmation,
  emailOtp: navigateToEmailOtpConfirmation,
  mobileOtp: navigateToMobileOtpConfirmation,
  profileBuilder: navigateToProfileBuilder,
  segment: navigateToSegment,
  /** Done: the learner returns to where signing in began. */
  back: navigateBack,
} satisfies Record<string, (isUserLoggedIn: boolean) => void>;

export type StepAfterAuth = keyof typeof steps;

const emailSteps: Record<number, StepAfterAuth | undefined> = {
  [emailVerificationType.EMAIL_LINK]: "emailConfirmation",
  [emailVerificationType.EMAIL_OTP]: "emailOtp",
};

function afterVerification(situation: SignInSituation): StepAfterAuth {
  if (situation.sharedIsProfileBuildPending) return "profileBuilder";
  return situation.segmentSelectionPending ? "segment" : "back";
}

/** What stands between a learner and the school. Nothing while nobody is signed in. */
export function nextAfterAuth(situation: SignInSituation): StepAfterAuth | undefined {
  switch (situation.userLoginStatus) {
    case userLoginStatus.LOGGED_IN_EMAIL_VERIFICATION_PENDING:
      return situation.isEmailVerified ? undefined : emailSteps[situation.emailVerificationType ?? 0];
    case userLoginStatus.LOGGED_IN_MOBILE_VERIFICATION_PENDING:
      return "mobileOtp";
    case userLoginStatus.LOGGED_IN_VERIFIED:
      return afterVerification(situation);
    // Whoever signed in to pay goes on paying.
    case userLoginStatus.SIGNUP_TO_PAY_INPROGRESS:
      return "back";
    default:
      return undefined;
  }
}

export const takeStep = (step: StepAfterAuth, isUserLoggedIn: boolean): void => steps[step](isUserLoggedIn);
