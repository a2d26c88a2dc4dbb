import { webPages } from "./webPages";

type Pages = typeof webPages;
export type WebRouteName = keyof Pages;

/** Route name to path pattern. A segment in square brackets stands for a value. */
export const webRoutes = Object.fromEntries(
  Object.entries(webPages).map(([name, [pattern]]) => [name, pattern]),
) as { readonly [Name in WebRouteName]: Pages[Name][0] };

/** Path pattern to the name of the app's screen; a few classroom pages name one that the app does not have. */
export const webRouteScreens: Readonly<Record<string, string>> = Object.fromEntries(Object.values(webPages));

export const redirectionRoutes = Object.freeze({
  "/login": webRoutes.signin,
  "/signup": webRoutes.signup,
});

/** What stays open to signed-out learners where sign-in is mandatory. */
export const accessibleRoutesWithMandatorySignIn: readonly string[] = [
  webRoutes.signin,
  webRoutes.signup,
  webRoutes.forgotPassword,
  webRoutes.otp,
  webRoutes.emailVerification,
  webRoutes.welcome,
  webRoutes.resetPassword,
];
