import { Alert, AppState } from "react-native";
import { appState } from "../app-state";
import type { AlertRequest, Alerts } from "./contract";

export type { AlertButton, AlertOptions, AlertRequest } from "./contract";

/** Alerts that the learner hasn't closed yet. Only the first one is shown. */
const asked: AlertRequest[] = [];
/** Identifies the latest dialog. Callbacks of earlier dialogs are ignored. */
let latest = {};
let isAway = AppState.currentState === "background";

/**
 * Shows the oldest alert that isn't closed yet. Android shows only one alert at a time, and a new alert would close the
 * open one. While another app or a system dialog is in front of this app, Android ignores new alerts without an error.
 */
function show(): void {
  const [first] = asked;
  if (!first || isAway) return;
  const window = {};
  latest = window;
  const { title, text, buttons, cancelable, onDismiss } = first;
  const answer = (act?: () => void) => {
    if (window !== latest) return;
    latest = {};
    try {
      act?.();
    } finally {
      asked.shift();
      show();
    }
  };
  const heard = buttons.map((button) => ({ ...button, onPress: () => answer(button.onPress) }));
  Alert.alert(title, text, heard, { cancelable, onDismiss: () => answer(onDismiss) });
}

appState.subscribe((phase) => {
  const wasAway = isAway;
  isAway = phase === "background";
  // Android may have dropped an alert that was requested just before the app went to the background, so the alert is
  // shown again. If its dialog is still open, the new dialog replaces it.
  if (wasAway && !isAway) show();
});

export const alerts: Alerts = {
  alert: (title, text, buttons = [{ text: "OK" }], options = {}) => {
    asked.push({ ...options, title, text, buttons });
    if (asked.length === 1) show();
  },
  setPresenter: () => () => undefined,
};
