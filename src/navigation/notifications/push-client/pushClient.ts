import { navigatorScreens } from "@/core/constants";
import { describeError, KvoLogger } from "@/core/log";
import { appState } from "@/platform/app-state";
import { localNotifications } from "@/platform/local-notifications";
import { type PushMessage, push } from "@/platform/push";
import { entrance } from "../../entrance/entrance";
import { navigate } from "../../service";
import { notificationData } from "../notificationData";
import { onDisplayNotification } from "./onDisplayNotification";
import { dispatchPushEvents } from "./sendPushMessageEvents";

const logFailure = (place: string) => (error: unknown) =>
  KvoLogger.error("notifications", place, describeError(error));

const openLink = (link: string) => navigate(navigatorScreens.DEEPLINK_PUSH, { navigateUrl: link });

/**
 * Opens the link of a notification that the learner has pressed. The link is also stored, because the learner
 * may have to see another screen first, such as the sign-in.
 */
function openPressed({ data }: PushMessage): void {
  if (!data?.link) return;
  entrance().keepLink(data.link);
  openLink(data.link);
}

/**
 * Reads the permission for notifications, and asks the learner for it if necessary. After an error, the permission
 * counts as unknown, not as denied.
 */
async function getNotificationPermissions(): Promise<void> {
  try {
    notificationData.hasNotificationPermissions =
      (await push.isPermitted()) || (await push.requestPermission());
  } catch (error) {
    notificationData.hasNotificationPermissions = null;
    logFailure("getNotificationPermissions")(error);
  }
}

async function getFcmToken(): Promise<void> {
  try {
    notificationData.fcmToken = await push.getToken();
  } catch (error) {
    notificationData.fcmToken = null;
    logFailure("getFcmToken")(error);
  }
}

/**
 * Checks the permission again when the app comes to the foreground, because the learner may have changed it
 * in the phone's settings.
 */
const refreshPermission = () =>
  push.isPermitted().then((isPermitted) => {
    notificationData.hasNotificationPermissions = isPermitted;
  }, logFailure("refreshPermission"));

async function openInitialMessage(): Promise<void> {
  const message = await push.getInitialMessage();
  if (!message) return;
  void dispatchPushEvents("delivered", message);
  if (!message.data?.link) return;
  void dispatchPushEvents("press", message);
  openPressed(message);
}

/**
 * Registers the listeners for push messages. The handler for messages that arrive in the background is registered in
 * `src/app/entry.ts`.
 */
async function setupListeners(): Promise<void> {
  try {
    notificationData.messageListener = push.onMessage(onDisplayNotification);
    notificationData.notificationOpenedListener = push.onOpened((message) => {
      void dispatchPushEvents("press", message);
      if (message.data?.link) openLink(message.data.link);
    });
    notificationData.displayEventListener = localNotifications.subscribe(({ kind, data }) => {
      void dispatchPushEvents(kind, { data });
      if (kind === "press") openPressed({ data });
    });
    notificationData.tokenRefreshListener = push.onTokenRefresh((token) => {
      notificationData.fcmToken = token;
    });
    notificationData.appStateListener = appState.subscribe((phase) => {
      if (phase === "active") void refreshPermission();
    });
    await openInitialMessage();
  } catch (error) {
    logFailure("setupListeners")(error);
  }
}

let currentStart: object | null = null;

/**
 * Starts the push client. Called as soon as the first screen is shown. If the learner denies the permission
 * for notifications, it isn't requested again before the next start of the app.
 */
export async function initNotifications(): Promise<boolean | undefined> {
  if (notificationData.isInitCompleted) return true;
  notificationData.isInitCompleted = true;
  const start = {};
  currentStart = start;
  try {
    await getNotificationPermissions();
    if (!notificationData.hasNotificationPermissions) return undefined;
    await getFcmToken();
    // `deInitNotifications` may have been called while the permission dialog was open.
    if (!notificationData.fcmToken || currentStart !== start) return undefined;
    await setupListeners();
    return true;
  } catch (error) {
    logFailure("initNotifications")(error);
    return false;
  }
}

const listeners = [
  "messageListener",
  "notificationOpenedListener",
  "displayEventListener",
  "tokenRefreshListener",
  "appStateListener",
] as const;

/** Removes the listeners. The permission and the token are kept, so that the token isn't registered again. */
export function deInitNotifications(): void {
  for (const listener of listeners) {
    notificationData[listener]?.();
    notificationData[listener] = null;
  }
  currentStart = null;
  notificationData.isInitCompleted = false;
}
