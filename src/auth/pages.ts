import { navigatorScreens as routes } from "@/core/constants";
import type { Pages } from "@/navigation";
import chooser from "./chooser/page";
import type { OtpType } from "./constants";
import emailAuth from "./email-auth/page";
import emailConfirm from "./email-confirm/page";
import otpConfirm from "./otp-confirm/page";
import forgotPassword from "./passwords/forgot/page";
import resetPassword from "./passwords/reset/page";
import profileBuilder from "./profile-builder/page";

/** An invite can contain a referral code and a segment, such as an exam or a year. */
interface Invitation {
  code?: string;
  segmentId?: number | string;
  segment?: number | string;
  segmentPath?: string;
  path?: string;
}

/** After a single sign-on, the school's website sends the learner to `domain` or `redirectUrl`. */
interface SignInPage extends Invitation {
  domain?: string;
  redirectUrl?: string;
}

declare global {
  interface RouteParams {
    [routes.SIGNIN]: SignInPage;
    [routes.SIGN_IN_AUTH]: SignInPage;
    [routes.SIGN_UP_AUTH]: SignInPage;
    [routes.FORGOT_PASSWORD]: { email?: string };
    /** The link in the e-mail for resetting a password, or its parameters. */
    [routes.RESET_PASSWORD]: { uri?: string; id?: number | string; reset_password_token?: string };
    [routes.OTP_CONFIRM]: { otpType?: OtpType | string };
    /**
     * The parameters come from the link in the confirmation mail. Without a token, the page waits until the learner
     * opens this link.
     */
    [routes.EMAIL_CONFIRM]: { emailVerificationToken?: string; origDeeplinkUri?: string };
    [routes.PROFILE_BUILDER]: { isEdit?: boolean | string };
  }
}

export const pages = {
  [routes.SIGNIN]: () => chooser,
  [routes.OTP_CONFIRM]: () => otpConfirm,
  [routes.EMAIL_CONFIRM]: () => emailConfirm,
  [routes.FORGOT_PASSWORD]: () => forgotPassword,
  [routes.RESET_PASSWORD]: () => resetPassword,
  [routes.PROFILE_BUILDER]: () => profileBuilder,
  [routes.SIGN_IN_AUTH]: () => emailAuth,
  [routes.SIGN_UP_AUTH]: () => emailAuth,
} satisfies Pages;
