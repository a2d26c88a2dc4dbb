import { requireOptionalNativeModule } from "expo-modules-core";
import type { Notification, NotificationResponse } from "expo-notifications";
import { isNewPress } from "../presses";
import type { LocalNotifications } from "./contract";

export type { NotificationContent, NotificationEvent } from "./contract";

/** Our own module for Android, which adds a picture to a notification (`modules/notification-pictures`). */
interface NotificationPictures {
  add(identifier: string, address: string): Promise<void>;
}

type Kit = typeof import("expo-notifications");
let kit: Kit | undefined;

/**
 * Loads the library when it is first needed, and sets its notification handler. Without a handler, the system hides
 * notifications while the app is in the foreground.
 */
function service(): Kit {
  if (kit) return kit;
  const loaded: Kit = require("expo-notifications");
  loaded.setNotificationHandler({
    handleNotification: async () => ({
      shouldShowBanner: true,
      shouldShowList: true,
      shouldPlaySound: true,
      shouldSetBadge: false,
    }),
  });
  kit = loaded;
  return loaded;
}

const dataOf = ({ request }: Notification) => (request.content.data ?? {}) as Record<string, string>;
/**
 * Whether this notification was created by the app. The library also reports push messages, which `platform/push`
 * handles.
 */
const isOwn = ({ request }: Notification) => {
  const { trigger } = request;
  return !(trigger && "type" in trigger && trigger.type === "push");
};

export const localNotifications: LocalNotifications = {
  createChannel: async (id, name) => {
    const { AndroidImportance, AndroidNotificationVisibility, setNotificationChannelAsync } = service();
    await setNotificationChannelAsync(id, {
      name,
      importance: AndroidImportance.HIGH,
      lockscreenVisibility: AndroidNotificationVisibility.PRIVATE,
    });
  },
  display: async ({ channelId, title, body, data, color, picture }) => {
    const priority = service().AndroidNotificationPriority.HIGH;
    const identifier = await service().scheduleNotificationAsync({
      content: { title, body, data, color, priority },
      trigger: { channelId },
    });
    if (!picture) return;
    const pictures = requireOptionalNativeModule<NotificationPictures>("NotificationPictures");
    pictures?.add(identifier, picture).catch((error) => console.log("No picture", String(error)));
  },
  subscribe: (listener) => {
    const received = service().addNotificationReceivedListener((notification) => {
      if (isOwn(notification)) listener({ kind: "delivered", data: dataOf(notification) });
    });
    const press = ({ notification }: NotificationResponse) => {
      if (isOwn(notification) && isNewPress(notification.request.identifier))
        listener({ kind: "press", data: dataOf(notification) });
    };
    const pressed = service().addNotificationResponseReceivedListener(press);
    // If a press on a notification has started the app, it was reported before this listener was added.
    const last = service().getLastNotificationResponse();
    if (last) press(last);
    return () => {
      received.remove();
      pressed.remove();
    };
  },
};
