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

/** The link also waits for the learner, should something else have to come first. The landing screen takes it away. */
function openPressed({ data }: PushMessage): void {
  if (!data?.link) return;
  entrance().keepLink(data.link);
  openLink(data.link);
}

/** A failed question is no answer: it leaves the permission unknown. */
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

/** Learners change the permission in the phone's settings, which they leave by coming back here. */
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

/** Messages that arrive in the background need none: their handler stands since the app's entry ran. */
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
 * Starts the push client once the first screen is there. True when its listeners stand; nothing when the learner
 * wants no notifications or the device has no token, which is not asked again before the next start.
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
    // The app may have been closed while the learner was asked.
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

/** Stops listening. What is known of the permission and the token stays, so that nothing is registered anew. */
export function deInitNotifications(): void {
  for (const listener of listeners) {
    notificationData[listener]?.();
    notificationData[listener] = null;
  }
  currentStart = null;
  notificationData.isInitCompleted = false;
}
