import {
  hideMessage,
  type Message,
  type MessageButton,
  type MessageOptions,
  showMessage,
} from "./messageStore";

export type SnackbarOptions = MessageOptions;
export type SnackbarButton = MessageButton;

export const snackbar = {
  show: (text: string, options?: SnackbarOptions, button?: SnackbarButton) =>
    showMessage("snackbar", text, options, button),
  hide: (message?: Message) => hideMessage("snackbar", message),
};

let current: Message | undefined;

/** A short message that can have a button. Only one snackbar is visible at a time. */
export const Snackbar = {
  show(text: string, options?: SnackbarOptions, button?: SnackbarButton): void {
    snackbar.hide(current);
    current = snackbar.show(text, options, button);
  },
  hide(): void {
    snackbar.hide(current);
  },
};
