import { webPages } from "./webPages";

type Pages = typeof webPages;
export type WebRouteName = keyof Pages;

/** Path patterns by route name. Segments in square brackets are parameters. */
export const webRoutes = Object.fromEntries(
  Object.entries(webPages).map(([name, [pattern]]) => [name, pattern]),
) as { readonly [Name in WebRouteName]: Pages[Name][0] };

/** Screen names by path pattern. A few of these screens exist only on the school's website. */
export const webRouteScreens: Readonly<Record<string, string>> = Object.fromEntries(Object.values(webPages));

export const redirectionRoutes = Object.freeze({
  "/login": webRoutes.signin,
  "/signup": webRoutes.signup,
});

/** Paths that visitors can open if sign-in is mandatory. */
export const accessibleRoutesWithMandatorySignIn: readonly string[] = [
  webRoutes.signin,
  webRoutes.signup,
  webRoutes.forgotPassword,
  webRoutes.otp,
  webRoutes.emailVerification,
  webRoutes.welcome,
  webRoutes.resetPassword,
];
