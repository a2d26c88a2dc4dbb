import { navigatorScreens, notifications, TAVORO_SOCKET_ROOM_TYPE } from "@/core/constants";
import { describeError, KvoLogger } from "@/core/log";
import { type Changes, changeBy, type Middleware } from "@/core/store";
import { safeJsonParse } from "@/core/utils";
import { standUpright } from "@/navigation";
import { chat } from "@/platform/chat";
import { noteSignInTime, setCurrentUserIdToPersist, setSsoData } from "./actions/lastLearner";
import { authActions } from "./actionTypes";
import {
  loginUserToWindowsApp,
  logoutUserFromWindowsApp,
  removeSelvarLocalKeys,
  setCookie,
} from "./device/webSession";

type Before = StoreStates["authenticationData"];

/** Loads the socket code on demand. Only the school's website, which shares this file, opens sockets. */
export async function disconnectSocket(studentId: number, studentName: string | null): Promise<void> {
  try {
    const { socketLeaveRoom, socketService, disconnectSocketEvents } = await import("./room");
    socketLeaveRoom({
      roomData: { roomType: TAVORO_SOCKET_ROOM_TYPE.INAPP_NOTIFICATION, roomId: studentId },
      userData: { studentId, studentName },
    });
    socketService.disconnectSoon(disconnectSocketEvents);
  } catch (error) {
    KvoLogger.warn("auth", "disconnectSocket", describeError(error));
  }
}

const signInScreens: readonly string[] = [
  navigatorScreens.SIGNIN,
  navigatorScreens.SIGN_IN_AUTH,
  navigatorScreens.SIGN_UP_AUTH,
];

const effects: Changes<Before, void> = {
  [notifications.USER_SIGNEDIN]: (_, { params: { data } }) => {
    setCurrentUserIdToPersist(data.id);
    noteSignInTime(Date.now());
    loginUserToWindowsApp(data.school_id, data.id, data.token);
  },
  [notifications.USER_SIGNEDOUT]: ({ studentId, studentName }) => {
    void disconnectSocket(studentId, studentName);
    logoutUserFromWindowsApp();
    removeSelvarLocalKeys();
    // The chat session is stored on the device. If it wasn't ended, the next learner would use it.
    void chat.signOut().catch(() => undefined);
  },
  [notifications.NAVIGATION_CHANGED]: (_, { currentScreen, params }) => {
    if (!signInScreens.includes(currentScreen)) return;
    setSsoData(params ?? {});
    // If the session has expired while a video was playing in landscape, the screen is turned back to portrait.
    void standUpright();
  },
  [authActions.AUTH_FETCH_CONFIG_DATA_SUCCESS]: (_, { data }) => {
    if (safeJsonParse(data?.signup_settings) === null)
      KvoLogger.warn("auth", "setAuthConfigDataFromResponse", "The sign-up settings are no JSON");
  },
};

/** Runs the side effects of an action after the reducer. If the reducer throws an error, no side effects run. */
export const followAuthentication: Middleware = (store) => (next) => (action) => {
  const before = store.getState().authenticationData;
  const result = next(action);
  const { authToken } = store.getState().authenticationData;
  if (authToken && authToken !== before.authToken) setCookie("authToken", authToken);
  changeBy(effects, before, action);
  return result;
};
