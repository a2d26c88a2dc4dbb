/*
 * Simulates notifications in a browser: contents are recorded in `controls.shown`, and listeners
 * are told at once. A press is triggered through the controls, with the index of a recorded
 * notification.
 */
import { exposeControls } from "../simulated-device";
import type { LocalNotifications, NotificationEvent } from "./contract";

export type { NotificationContent, NotificationEvent } from "./contract";

const listeners = new Set<(event: NotificationEvent) => void>();
const send = (event: NotificationEvent) => {
  // The copy lets listeners subscribe or unsubscribe during the event without affecting this
  // round.
  for (const listener of [...listeners]) listener(event);
};

const controls = exposeControls("localNotifications", {
  shown: [],
  press: (index) => send({ kind: "press", data: controls.shown[index].data }),
});

export const localNotifications: LocalNotifications = {
  createChannel: async () => undefined,
  display: async (content) => {
    controls.shown.push(content);
    send({ kind: "delivered", data: content.data });
  },
  subscribe: (listener) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
