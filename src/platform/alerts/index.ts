import { Alert, AppState } from "react-native";
import { appState } from "../app-state";
import type { AlertRequest, Alerts } from "./contract";

export type { AlertButton, AlertOptions, AlertRequest } from "./contract";

/** All that the learner has not answered yet. The first of them is shown. */
const asked: AlertRequest[] = [];
/** Stands for the latest window. An earlier one has no say any more. */
let latest = {};
let isAway = AppState.currentState === "background";

/**
 * The system has one alert at a time: another one would close it, and nobody would hear what the learner wants. What is
 * asked for while another app covers this one, or a question of the system, it drops without a word.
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
  // What was asked for just before may have been dropped, too: so it is shown once more, which closes the first window.
  if (wasAway && !isAway) show();
});

export const alerts: Alerts = {
  alert: (title, text, buttons = [{ text: "OK" }], options = {}) => {
    asked.push({ ...options, title, text, buttons });
    if (asked.length === 1) show();
  },
  setPresenter: () => () => undefined,
};
