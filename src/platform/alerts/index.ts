import { Alert } from "react-native";
import { appState } from "../app-state";
import type { AlertRequest, Alerts } from "./contract";

export type { AlertButton, AlertOptions, AlertRequest } from "./contract";

const waiting: AlertRequest[] = [];
let isOpen = false;

/** The system has one alert at a time: another one would close it, and nobody would hear what the learner wants. */
function showNext(): void {
  const next = waiting.shift();
  isOpen = Boolean(next);
  if (!next) return;
  const { title, text, buttons, cancelable, onDismiss } = next;
  // It may go unheard with its window, which the system closes in the background. Then it holds up no others.
  const stop = appState.subscribe((phase) => {
    if (phase === "active") isOpen = false;
  });
  const answer = (act?: () => void) => () => {
    stop();
    try {
      act?.();
    } finally {
      showNext();
    }
  };
  const heard = buttons.map((button) => ({ ...button, onPress: answer(button.onPress) }));
  Alert.alert(title, text, heard, { cancelable, onDismiss: answer(onDismiss) });
}

export const alerts: Alerts = {
  alert: (title, text, buttons = [{ text: "OK" }], options = {}) => {
    waiting.push({ ...options, title, text, buttons });
    if (!isOpen) showNext();
  },
  setPresenter: () => () => undefined,
};
