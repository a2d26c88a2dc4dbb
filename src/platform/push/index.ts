import type { Messaging, RemoteMessage } from "@react-native-firebase/messaging";
import { permissions } from "../permissions";
import { isNewPress } from "../presses";
import type { Push, PushMessage } from "./contract";

export type { PushMessage } from "./contract";

type Kit = typeof import("@react-native-firebase/messaging");

// Firebase is loaded synchronously when it is first used. If it were loaded asynchronously, the entry file would end
// before the handler for background messages is registered, and these messages would find no handler.
function service(): [Kit, Messaging] {
  const kit: Kit = require("@react-native-firebase/messaging");
  return [kit, kit.getMessaging()];
}

/** Converts a message from Firebase. If its `data` is an empty object, the message was sent without data. */
function read({ data = {} }: RemoteMessage): PushMessage {
  const texts = Object.entries(data).map(([name, value]) => [
    name,
    typeof value === "string" ? value : JSON.stringify(value),
  ]);
  return texts.length ? { data: Object.fromEntries(texts) } : {};
}

const isNew = ({ messageId }: RemoteMessage) => !messageId || isNewPress(messageId);

export const push: Push = {
  // On Android, Firebase's own methods don't request the permission, and always report that it is granted.
  isPermitted: async () => (await permissions.check("notifications")) === "granted",
  requestPermission: async () => (await permissions.request("notifications")) === "granted",
  getToken: async () => {
    const [kit, messaging] = service();
    return (await kit.getToken(messaging)) || null;
  },
  onMessage: (listener) => {
    const [kit, messaging] = service();
    return kit.onMessage(messaging, (message) => listener(read(message)));
  },
  onOpened: (listener) => {
    const [kit, messaging] = service();
    return kit.onNotificationOpenedApp(messaging, (message) => {
      if (isNew(message)) listener(read(message));
    });
  },
  onTokenRefresh: (listener) => {
    const [kit, messaging] = service();
    return kit.onTokenRefresh(messaging, listener);
  },
  getInitialMessage: async () => {
    const [kit, messaging] = service();
    const message = await kit.getInitialNotification(messaging);
    return message && isNew(message) ? read(message) : null;
  },
  setBackgroundHandler: (handler) => {
    try {
      const [kit, messaging] = service();
      kit.setBackgroundMessageHandler(messaging, (message) => handler(read(message)));
    } catch (error) {
      // A build without Firebase's settings gets no push messages, but must still start.
      console.log("Push messages are not available", String(error));
    }
  },
};
