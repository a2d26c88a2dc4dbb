/*
 * Navigation commands for the drawer: three open a fixed route, and the others rebuild the
 * navigation state from the learner's sign-in status.
 */
import { navigatorScreens } from "@/core/constants";
import { navigate, resetNavigationState } from "@/navigation";

const { AFFILIATE_DASHBOARD, PROFILE_EDIT, SIGNIN } = navigatorScreens;

export const navigateToProfileEdit = () => navigate(PROFILE_EDIT);
export const navigateToSignIn = () => navigate(SIGNIN);
export const navigateToAffiliates = () => navigate(AFFILIATE_DASHBOARD);

export const navigateToStartupScreen = (isUserLoggedIn: boolean) => resetNavigationState({ isUserLoggedIn });

/** After a sign-out, opens the sign-in screen if sign-in is mandatory. */
export const checkMandatorySignInAndNavigate = (
  isUserLoggedIn: boolean,
  isMandatorySignInRequired: boolean,
) => {
  // If sign-in is optional, nothing happens and the current screen stays open.
  if (isMandatorySignInRequired) navigateToStartupScreen(isUserLoggedIn);
};
