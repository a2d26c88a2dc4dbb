/*
 * Maps the routes for sign-in, confirmation, passwords and the profile to functions that return
 * their pages. A page is looked up only when its function is called, not while the map is built.
 */
import chooser from "@/auth/chooser/page";
import emailAuth from "@/auth/email-auth/page";
import emailConfirm from "@/auth/email-confirm/page";
import otpConfirm from "@/auth/otp-confirm/page";
import forgotPassword from "@/auth/passwords/forgot/page";
import resetPassword from "@/auth/passwords/reset/page";
import profileBuilder from "@/auth/profile-builder/page";
import { navigatorScreens as routes } from "@/core/constants";
import type { Pages } from "../pageProps";

export const auth = {
  [routes.SIGNIN]: () => chooser,
  [routes.OTP_CONFIRM]: () => otpConfirm,
  [routes.EMAIL_CONFIRM]: () => emailConfirm,
  [routes.FORGOT_PASSWORD]: () => forgotPassword,
  [routes.RESET_PASSWORD]: () => resetPassword,
  [routes.PROFILE_BUILDER]: () => profileBuilder,
  // Sign-in and sign-up share one page, so a change to that page affects both routes.
  [routes.SIGN_IN_AUTH]: () => emailAuth,
  [routes.SIGN_UP_AUTH]: () => emailAuth,
} satisfies Pages;
