import { navigatorScreens } from "@/core/constants";
import { navigate, resetNavigationState } from "@/navigation";

const { AFFILIATE_DASHBOARD, PROFILE_EDIT, SIGNIN } = navigatorScreens;

export const navigateToProfileEdit = () => navigate(PROFILE_EDIT);
export const navigateToSignIn = () => navigate(SIGNIN);
export const navigateToAffiliates = () => navigate(AFFILIATE_DASHBOARD);

export const navigateToStartupScreen = (isUserLoggedIn: boolean) => resetNavigationState({ isUserLoggedIn });

/** Leads back to the first screen, which is the sign-in, where the school shows nothing without one. */
export const checkMandatorySignInAndNavigate = (
  isUserLoggedIn: boolean,
  isMandatorySignInRequired: boolean,
) => {
  if (isMandatorySignInRequired) navigateToStartupScreen(isUserLoggedIn);
};
