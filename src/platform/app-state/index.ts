import { type AppStateStatus, AppState as SystemAppState } from "react-native";
import type { AppPhase, AppState } from "./contract";

export type { AppPhase } from "./contract";

// When a push message starts the process without a screen, the status is neither "active" nor "inactive". Such a status
// counts as "background".
const read = (status: AppStateStatus): AppPhase =>
  status === "active" || status === "inactive" ? status : "background";

export const appState: AppState = {
  getPhase: () => read(SystemAppState.currentState),
  subscribe: (listener) => {
    const subscription = SystemAppState.addEventListener("change", (status) => listener(read(status)));
    return () => subscription.remove();
  },
};
