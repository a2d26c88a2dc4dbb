import { getCurrentRouteName, isSignInScreen, navigate, type Route } from "@/navigation";

/**
 * Opens the sign-in screen when a session has ended, unless a sign-in screen is already open. On a sign-in screen, a
 * rejected request only means wrong input, and the screen shows the error itself. The screens for confirmation codes
 * return to the sign-in options by themselves, and must not stay below a second sign-in screen.
 */
export function openSignIn(routeName: Route): void {
  if (!isSignInScreen(getCurrentRouteName())) navigate(routeName);
}
