import { getCurrentRouteName, isSignInScreen, navigate, type Route } from "@/navigation";

/**
 * Opens the sign-in screen when the server has rejected a request because the session has ended. If a sign-in screen is
 * already open, nothing happens, because that screen handles rejected requests itself.
 */
export function openSignIn(routeName: Route): void {
  if (!isSignInScreen(getCurrentRouteName())) navigate(routeName);
}
