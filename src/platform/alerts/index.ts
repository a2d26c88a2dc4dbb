import { Alert } from "react-native";
import type { Alerts } from "./contract";

export type { AlertButton, AlertOptions, AlertRequest } from "./contract";

export const alerts: Alerts = {
  alert: (title, text, buttons, options) => Alert.alert(title, text, buttons, options),
  setPresenter: () => () => undefined,
};
