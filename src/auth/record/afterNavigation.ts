import { navigatorScreens } from "@/core/constants";
import { type AuthData, learnerOf } from "@/core/identity";
import { apiStatus, authState } from "../constants";
import { abandonSignIn } from "./leaving";
import { setResetPasswordUserInfo } from "./resetLink";

const { SIGNIN, SIGN_IN_AUTH, SIGN_UP_AUTH, FORGOT_PASSWORD, OTP_CONFIRM, EMAIL_CONFIRM, RESET_PASSWORD } =
  navigatorScreens;
const { APP_UPDATE, DEEPLINK_PUSH, SCHOOL_LOCKED } = navigatorScreens;

/**
 * If the learner returns to the first sign-in screen from one of these screens, the sign-in continues and its state is
 * kept.
 */
const withinSignIn: readonly unknown[] = [FORGOT_PASSWORD, SIGNIN, OTP_CONFIRM, EMAIL_CONFIRM];

const idle = { authState: authState.IDLE, apiStatus: apiStatus.IDLE };

interface Change {
  currentScreen: string;
  prevScreen: string | null;
  params?: Record<string, unknown>;
}

function invitedTo({ currentScreen, params }: Change): Partial<AuthData> {
  const segmentId = currentScreen === SIGN_UP_AUTH ? Number(params?.segmentId) : 0;
  return segmentId ? { segmentId } : {};
}

function resetOf(params: Record<string, unknown> = {}): Partial<AuthData> {
  const { id, reset_password_token, uri } = params;
  if (uri) {
    const { userId, resetPasswordToken } = setResetPasswordUserInfo({ uri });
    return { passwordResetUserId: userId ?? 0, passwordResetToken: resetPasswordToken };
  }
  return id && reset_password_token
    ? { passwordResetUserId: id as string, passwordResetToken: String(reset_password_token) }
    : {};
}

const signInScreens: readonly unknown[] = [...withinSignIn, SIGN_IN_AUTH, SIGN_UP_AUTH, RESET_PASSWORD];

/** The message about an expired session is no longer needed once the learner has left the sign-in screens. */
const reasonAfter = ({ isAuthTokenExpired }: AuthData, { currentScreen, prevScreen }: Change) => ({
  isAuthTokenExpired:
    isAuthTokenExpired && (!signInScreens.includes(prevScreen) || signInScreens.includes(currentScreen)),
});

/**
 * Opening one of these screens doesn't cancel a sign-in. `DEEPLINK_PUSH` only forwards a link. After `SCHOOL_LOCKED` or
 * `APP_UPDATE`, the sign-in can continue.
 */
const onTheWay: readonly unknown[] = [DEEPLINK_PUSH, SCHOOL_LOCKED, APP_UPDATE];

/**
 * Whether the learner has cancelled the sign-in by leaving the sign-in screens, for example through a link, while a
 * confirmation is pending.
 */
const isGivenUp = (record: AuthData, { currentScreen, prevScreen }: Change) =>
  learnerOf(record) !== undefined &&
  [...signInScreens, DEEPLINK_PUSH].includes(prevScreen) &&
  ![...signInScreens, ...onTheWay].includes(currentScreen);

/**
 * Updates the sign-in data after a navigation. The request status is reset, so that the new screen doesn't react to the
 * result of an earlier operation.
 */
export function afterNavigation(known: AuthData, change: Change): AuthData {
  const { currentScreen, prevScreen, params } = change;
  const record = isGivenUp(known, change) ? abandonSignIn(known) : known;
  if (prevScreen === RESET_PASSWORD) return { ...record, ...idle };
  const invited = { ...record, ...reasonAfter(record, change), ...invitedTo(change) };
  if (currentScreen === SIGNIN && !withinSignIn.includes(prevScreen)) return { ...invited, ...idle };
  return { ...invited, ...resetOf(params), apiStatus: apiStatus.IDLE };
}
