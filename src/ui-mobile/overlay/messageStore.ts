import type { StyleProp, TextStyle, ViewStyle } from "react-native";

export interface MessageOptions {
  /** Milliseconds until the message disappears. */
  duration?: number;
  /** Distance from the top of the screen. A negative value is the distance from the bottom, and 0 is the middle. */
  position?: number;
  shadow?: boolean;
  animation?: boolean;
  /** If this is false and the message has no button, presses reach what is behind the message. */
  hideOnPress?: boolean;
  delay?: number;
  onShow?: () => void;
  onShown?: () => void;
  onHide?: () => void;
  onHidden?: () => void;
  backgroundColor?: string;
  opacity?: number;
  textColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export interface MessageButton {
  buttonText?: string;
  buttonAction?: () => void;
  showButtonAtBottom?: boolean;
}

export interface Message {
  text: string;
  options: MessageOptions;
  button: MessageButton;
}

export type Channel = "toast" | "snackbar";
export type Messages = Readonly<Partial<Record<Channel, Message>>>;

export const durations = Object.freeze({ SHORT: 2500, LONG: 4000 });
export const positions = Object.freeze({ TOP: 20, BOTTOM: -20, CENTER: 0 });

let messages: Messages = {};
const timers = new Map<Message, ReturnType<typeof setTimeout>>();
const listeners = new Set<() => void>();

function replace(next: Messages): void {
  messages = next;
  for (const listener of [...listeners]) listener();
}

export const getMessages = (): Messages => messages;

export function subscribeToMessages(listener: () => void): () => void {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** Hides a message, or cancels one that isn't visible yet. Does nothing if the message has already disappeared. */
export function hideMessage(channel: Channel, message: Message | undefined): void {
  if (!message) return;
  clearTimeout(timers.get(message));
  timers.delete(message);
  if (messages[channel] !== message) return;
  // The message must be removed before `onHide` is called, because `onHide` may hide the same message again or show the
  // next one.
  replace({ ...messages, [channel]: undefined });
  message.options.onHide?.();
  message.options.onHidden?.();
}

function appear(channel: Channel, message: Message): void {
  const { options } = message;
  hideMessage(channel, messages[channel]);
  options.onShow?.();
  replace({ ...messages, [channel]: message });
  options.onShown?.();
  const hide = () => hideMessage(channel, message);
  timers.set(message, setTimeout(hide, options.duration ?? durations.SHORT));
}

/**
 * Shows a toast or a snackbar, depending on `channel`. It replaces the current message of the same channel. This
 * function can be called from any code, not only from components.
 */
export function showMessage(
  channel: Channel,
  text: string,
  options: MessageOptions = {},
  button: MessageButton = {},
): Message {
  const message: Message = { text, options, button };
  if (options.delay)
    timers.set(
      message,
      setTimeout(() => appear(channel, message), options.delay),
    );
  else appear(channel, message);
  return message;
}
