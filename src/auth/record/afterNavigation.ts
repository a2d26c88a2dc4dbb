import { navigatorScreens } from "@/core/constants";
import type { AuthData } from "@/core/identity";
import { apiStatus, authState } from "../constants";
import { setResetPasswordUserInfo } from "./resetLink";

const { SIGNIN, SIGN_IN_AUTH, SIGN_UP_AUTH, FORGOT_PASSWORD, OTP_CONFIRM, EMAIL_CONFIRM, RESET_PASSWORD } =
  navigatorScreens;

/** From these the learner comes back to the chooser in the middle of something. */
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

/** Once the learner has left the screens for signing in, nobody needs to know any more why they came. */
const reasonAfter = ({ isAuthTokenExpired }: AuthData, { currentScreen, prevScreen }: Change) => ({
  isAuthTokenExpired:
    isAuthTokenExpired && (!signInScreens.includes(prevScreen) || signInScreens.includes(currentScreen)),
});

/** Screens act on the state of the last operation, so a screen that opens must not find a former one's. */
export function afterNavigation(record: AuthData, change: Change): AuthData {
  const { currentScreen, prevScreen, params } = change;
  if (prevScreen === RESET_PASSWORD) return { ...record, ...idle };
  const invited = { ...record, ...reasonAfter(record, change), ...invitedTo(change) };
  if (currentScreen === SIGNIN && !withinSignIn.includes(prevScreen)) return { ...invited, ...idle };
  return { ...invited, ...resetOf(params), apiStatus: apiStatus.IDLE };
}
