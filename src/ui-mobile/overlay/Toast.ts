/*
 * Shows toasts through the shared message store. `showToast` and `hideToast` remember the latest
 * message so that a new toast replaces it, while `toast` leaves that to its caller.
 */
import {
  durations,
  hideMessage,
  type Message,
  type MessageOptions,
  positions,
  showMessage,
} from "./messageStore";

export type ToastOptions = MessageOptions;

const nothing = () => undefined;

const defaults: ToastOptions = {
  duration: durations.SHORT,
  position: positions.BOTTOM,
  shadow: false,
  animation: true,
  hideOnPress: true,
  delay: 0,
  onShow: nothing,
  onShown: nothing,
  onHide: nothing,
  onHidden: nothing,
};

export const toast = {
  show: (text: string, options?: ToastOptions) => showMessage("toast", text, options),
  hide: (message?: Message) => hideMessage("toast", message),
};

/**
 * Set only by `showToast`. Messages from `toast.show` aren't recorded here.
 */
let current: Message | undefined;

export function hideToast(): void {
  toast.hide(current);
}

/** Shows a short message at the bottom of the screen, in place of the previous toast. */
export function showToast(text: string, options?: ToastOptions): void {
  hideToast();
  // The caller's options come last, so they win over the defaults.
  current = toast.show(text, { ...defaults, ...options });
}

export const Toast = { showToast, hideToast };
