import { navigatorScreens } from "@/core/constants";
import { type AuthData, learnerOf } from "@/core/identity";
import { apiStatus, authState } from "../constants";
import { abandonSignIn } from "./leaving";
import { setResetPasswordUserInfo } from "./resetLink";

const { SIGNIN, SIGN_IN_AUTH, SIGN_UP_AUTH, FORGOT_PASSWORD, OTP_CONFIRM, EMAIL_CONFIRM, RESET_PASSWORD } =
  navigatorScreens;
const { APP_UPDATE, DEEPLINK_PUSH, SCHOOL_LOCKED } = navigatorScreens;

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

/** A link passes through the first; the others hold up whoever is signing in, and let them out by themselves. */
const onTheWay: readonly unknown[] = [DEEPLINK_PUSH, SCHOOL_LOCKED, APP_UPDATE];

/** Whoever follows a link away from signing in has given up what was still to be confirmed. */
const isGivenUp = (record: AuthData, { currentScreen, prevScreen }: Change) =>
  learnerOf(record) !== undefined &&
  [...signInScreens, DEEPLINK_PUSH].includes(prevScreen) &&
  ![...signInScreens, ...onTheWay].includes(currentScreen);

/** Screens act on the state of the last operation, so a screen that opens must not find a former one's. */
export function afterNavigation(known: AuthData, change: Change): AuthData {
  const { currentScreen, prevScreen, params } = change;
  const record = isGivenUp(known, change) ? abandonSignIn(known) : known;
  if (prevScreen === RESET_PASSWORD) return { ...record, ...idle };
  const invited = { ...record, ...reasonAfter(record, change), ...invitedTo(change) };
  if (currentScreen === SIGNIN && !withinSignIn.includes(prevScreen)) return { ...invited, ...idle };
  return { ...invited, ...resetOf(params), apiStatus: apiStatus.IDLE };
}
