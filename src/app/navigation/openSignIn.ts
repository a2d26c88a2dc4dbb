import { getCurrentRouteName, isSignInScreen, navigate, type Route } from "@/navigation";

/**
 * Asks the learner to sign in again, unless they are at it: nobody is signed in there yet, and what the platform refuses
 * is what the learner has typed, and the screen says so. The screens that wait for a confirmation lead to the chooser by
 * themselves, and must not stay below it.
 */
export function openSignIn(routeName: Route): void {
  if (!isSignInScreen(getCurrentRouteName())) navigate(routeName);
}
