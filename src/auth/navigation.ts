import { navigatorScreens } from "@/core/constants";
import {
  entrance,
  getNavigationConfigs,
  isLastScreen,
  leadOn,
  navigateBack as navigateOneBack,
  navigateToInitialScreen,
  replace,
} from "@/navigation";
import { type OtpType, otpType } from "./constants";

const {
  AFFILIATE_DASHBOARD,
  DASHBOARD,
  EMAIL_CONFIRM,
  FORGOT_PASSWORD,
  HOME,
  OTP_CONFIRM,
  PROFILE_BUILDER,
  SEGMENT,
  SIGN_IN_AUTH,
  SIGN_UP_AUTH,
  SIGNIN,
} = navigatorScreens;

// Sign-in screens replace each other, so that going back from any of them leaves the sign-in.

/** Opens the next screen when the learner has signed in or has cancelled. */
export function navigateBack(isUserLoggedIn: boolean): void {
  if (leadOn(isUserLoggedIn ? DASHBOARD : SIGNIN)) return;
  if (getNavigationConfigs(isUserLoggedIn).isMandatorySignInRequired) navigateToInitialScreen(isUserLoggedIn);
  else if (!isUserLoggedIn) replace(SIGNIN);
  else if (isLastScreen()) navigateToInitialScreen(true);
  else navigateOneBack();
}

/**
 * Leaves the sign-in screens without signing in. If a link has started the app on this screen, there is no previous
 * screen, so the initial screen opens.
 */
export function exploreNavigation(): void {
  // The learner leaves without signing in, so a deep link that was waiting for the sign-in is dropped.
  entrance().takeLink();
  if (leadOn(DASHBOARD)) return;
  if (isLastScreen()) navigateToInitialScreen(false);
  else navigateOneBack();
}

export const goBackFromSettings = (): void => void navigateOneBack();

export const navigateToOtp = (type: OtpType): void => replace(OTP_CONFIRM, { otpType: type });
export const navigateToEmailOtpConfirmation = (): void => navigateToOtp(otpType.EMAIL);
export const navigateToMobileOtpConfirmation = (): void => navigateToOtp(otpType.MOBILE);
export const navigateToEmailConfirmation = (): void => replace(EMAIL_CONFIRM);
export const navigateToProfileBuilder = (): void => replace(PROFILE_BUILDER);
export const navigateToSegment = (): void => replace(SEGMENT);
export const navigateToSignin = (): void => replace(SIGN_IN_AUTH);
export const navigateToSignup = (): void => replace(SIGN_UP_AUTH);
export const navigateToForgotPassword = (email: string): void => replace(FORGOT_PASSWORD, { email });
export const navigateToSplashScreen = (): void => replace(SIGNIN);
export const navigateToHome = (): void => replace(HOME);
export const navigateToAffiliate = (): void => replace(AFFILIATE_DASHBOARD);

export function navigateToAdminSignin(): void {
  navigateToSignin();
  console.log("Navigate to Admin Sign In");
}

/** These functions do nothing in this app, because their screens exist only on the school's website. */
const nowhere = (..._target: unknown[]) => null;
export const navigateTo = nowhere;
export const navigateToStore = nowhere;
export const navigateToAdminDashboard = nowhere;
export const navigateToThankYouPage = nowhere;
export const navigateToAccount = nowhere;
export const navigateToProductLinks = nowhere;
export const navigateToPaymentHistory = nowhere;
export const navigateToEnrollments = nowhere;
export const navigateTobankDetailsForm = nowhere;
export const navigateToBillingAddress = nowhere;
export const navigateToContentLibrary = nowhere;
export const navigateToContentLibraryRouterPush = nowhere;
