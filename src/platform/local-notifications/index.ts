import type { Notification } from "expo-notifications";
import type { LocalNotifications } from "./contract";

export type { NotificationContent, NotificationEvent } from "./contract";

type Kit = typeof import("expo-notifications");
let kit: Kit | undefined;

/** Loaded when first used; without the handler the system hides what arrives while the app is in front. */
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
/** Push messages pass through the same service: only what the app has shown itself counts. */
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
    const attachments = picture ? [{ identifier: "picture", url: picture, type: null }] : undefined;
    const priority = service().AndroidNotificationPriority.HIGH;
    await service().scheduleNotificationAsync({
      content: { title, body, data, color, priority, attachments },
      trigger: { channelId },
    });
  },
  subscribe: (listener) => {
    const received = service().addNotificationReceivedListener((notification) => {
      if (isOwn(notification)) listener({ kind: "delivered", data: dataOf(notification) });
    });
    const pressed = service().addNotificationResponseReceivedListener(({ notification }) => {
      if (isOwn(notification)) listener({ kind: "press", data: dataOf(notification) });
    });
    return () => {
      received.remove();
      pressed.remove();
    };
  },
};
