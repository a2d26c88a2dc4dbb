import { navigatorScreens } from "@/core/constants";
import { navigate, resetNavigationState } from "@/navigation";

const { AFFILIATE_DASHBOARD, PROFILE_EDIT, SIGNIN } = navigatorScreens;

const visit = () => ({ navigationId: Date.now() });

export const navigateToProfileEdit = () => navigate(PROFILE_EDIT, visit());
export const navigateToSignIn = () => navigate(SIGNIN, visit());
export const navigateToAffiliates = () => navigate(AFFILIATE_DASHBOARD, visit());

export const navigateToStartupScreen = (isUserLoggedIn: boolean) => resetNavigationState({ isUserLoggedIn });

/** Where nothing is shown before signing in, the learner goes there at once. */
export const checkMandatorySignInAndNavigate = (
  isUserLoggedIn: boolean,
  isMandatorySignInRequired: boolean,
) => {
  if (isMandatorySignInRequired) navigateToStartupScreen(isUserLoggedIn);
};
