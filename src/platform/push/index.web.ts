/*
 * Simulates push messages in browsers. Messages, presses and new tokens enter through `controls`
 * and go to the subscribed listeners, while permission, token and initial message are read from
 * `controls` at each call. Asking for permission therefore shows no question and gives the same
 * answer as checking it.
 */
import { exposeControls, isRemoteControlled } from "../simulated-device";
import type { Push, PushMessage } from "./contract";

export type { PushMessage } from "./contract";

/** Creates an event emitter for one kind of event. */
function createSource<T>() {
  const listeners = new Set<(value: T) => void>();
  return {
    send: (value: T) => {
      // Iterates over a copy, so a listener that is added during the call first hears the next
      // value.
      for (const listener of [...listeners]) listener(value);
    },
    subscribe: (listener: (value: T) => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

const messages = createSource<PushMessage>();
const openings = createSource<PushMessage>();
const tokens = createSource<string>();
let handleInBackground: ((message: PushMessage) => Promise<unknown>) | undefined;

const controls = exposeControls("push", {
  isPermitted: isRemoteControlled,
  token: isRemoteControlled ? "browser" : null,
  initialMessage: null,
  receive: messages.send,
  open: openings.send,
  // The handler is looked up on arrival, so a message that comes before `setBackgroundHandler` is
  // dropped.
  receiveInBackground: (message) => void handleInBackground?.(message),
  refreshToken: tokens.send,
});

export const push: Push = {
  isPermitted: async () => controls.isPermitted,
  requestPermission: async () => controls.isPermitted,
  getToken: async () => controls.token,
  onMessage: messages.subscribe,
  onOpened: openings.subscribe,
  onTokenRefresh: tokens.subscribe,
  getInitialMessage: async () => {
    const message = controls.initialMessage;
    // Cleared after reading, so a second call resolves to null.
    controls.initialMessage = null;
    return message;
  },
  setBackgroundHandler: (handler) => {
    handleInBackground = handler;
  },
};
