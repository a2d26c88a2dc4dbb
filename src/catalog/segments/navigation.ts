import { navigatorScreens } from "@/core/constants";
import {
  entrance,
  getNavigationConfigs,
  isLastScreen,
  navigate,
  navigateBack as navigateOneBack,
  navigateToInitialScreen,
  replace,
  resetNavigationState,
} from "@/navigation";

export const navigateToStore = (): void => navigate(navigatorScreens.STORE);

/**
 * Opens the link that was waiting until the learner had chosen a segment. Returns false if there is no such link.
 */
function openWaitingLink(): boolean {
  const navigateUrl = entrance().takeLink();
  if (!navigateUrl) return false;
  replace(navigatorScreens.DEEPLINK_PUSH, { navigateUrl });
  return true;
}

export function navigateToStartup(isUserLoggedIn = false): void {
  if (!openWaitingLink()) resetNavigationState({ isUserLoggedIn });
}

export function navigateBack(isUserLoggedIn: boolean): void {
  if (openWaitingLink()) return;
  const { isMandatorySignInRequired } = getNavigationConfigs(isUserLoggedIn);
  if (isMandatorySignInRequired && !isUserLoggedIn) navigateToInitialScreen(isUserLoggedIn);
  else if (isLastScreen()) navigateToStartup(isUserLoggedIn);
  else navigateOneBack();
}

// Callbacks for the school's website, which shares this code. In the app, they do nothing.
const nowhere = (..._target: unknown[]): void => undefined;
export const navigateToCourseDetails = nowhere;
export const navigateToLessonPlayer = nowhere;
export const navigateToViewAll = nowhere;
export const navigateToSignup = nowhere;
export const getCurrentNavigationPath = nowhere;
