import { navigatorScreens } from "@/core/constants";
import { getCurrentRouteName, type NavigationParams, navigate } from "@/navigation";

const { EMAIL_CONFIRM, FORGOT_PASSWORD, OTP_CONFIRM, RESET_PASSWORD, SIGN_IN_AUTH, SIGN_UP_AUTH, SIGNIN } =
  navigatorScreens;

/**
 * Here nobody is signed in yet: what the platform refuses is what the learner has typed, and the screen says so. Those
 * that wait for a confirmation lead to the chooser by themselves, and must not stay below it.
 */
const signInScreens: readonly string[] = [
  SIGNIN,
  SIGN_IN_AUTH,
  SIGN_UP_AUTH,
  FORGOT_PASSWORD,
  RESET_PASSWORD,
  OTP_CONFIRM,
  EMAIL_CONFIRM,
];

/** Asks the learner to sign in again, unless they are at it. */
export function openSignIn(routeName: string, params: NavigationParams): void {
  if (!signInScreens.includes(getCurrentRouteName())) navigate(routeName, params);
}
