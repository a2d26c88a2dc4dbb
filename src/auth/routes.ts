import type { navigatorScreens as routes } from "@/core/constants";
import type { OtpType } from "./constants";

/** An invitation may bring its code, and name a part of the school. */
interface Invitation {
  code?: string;
  segmentId?: number | string;
  segment?: number | string;
  segmentPath?: string;
  path?: string;
}

declare global {
  interface RouteParams {
    [routes.SIGNIN]: Invitation;
    [routes.SIGN_IN_AUTH]: Invitation;
    [routes.SIGN_UP_AUTH]: Invitation;
    [routes.FORGOT_PASSWORD]: { email?: string };
    /** The link that was mailed, or what stands in it. */
    [routes.RESET_PASSWORD]: { uri?: string; id?: number | string; reset_password_token?: string };
    [routes.OTP_CONFIRM]: { otpType?: OtpType | string };
    /** From the link that was mailed; without it the page waits for that. */
    [routes.EMAIL_CONFIRM]: { emailVerificationToken?: string; origDeeplinkUri?: string };
    [routes.PROFILE_BUILDER]: { isEdit?: boolean | string };
  }
}
