import { navigatorScreens } from "@/core/constants";
import { getCurrentRouteName, type NavigationParams, navigate } from "@/navigation";

const { FORGOT_PASSWORD, RESET_PASSWORD, SIGN_IN_AUTH, SIGN_UP_AUTH, SIGNIN } = navigatorScreens;

/** Here nobody is signed in yet: what the platform refuses is what the learner has typed, and the screen says so. */
const signInScreens: readonly string[] = [
  SIGNIN,
  SIGN_IN_AUTH,
  SIGN_UP_AUTH,
  FORGOT_PASSWORD,
  RESET_PASSWORD,
];

/** Asks the learner to sign in again, unless they are at it. */
export function openSignIn(routeName: string, params: NavigationParams): void {
  if (!signInScreens.includes(getCurrentRouteName())) navigate(routeName, params);
}
