import { type AppStateStatus, AppState as SystemAppState } from "react-native";
import type { AppPhase, AppState } from "./contract";

export type { AppPhase } from "./contract";

// If only a push message has started the process, there is no screen, and the status is neither of these.
const read = (status: AppStateStatus): AppPhase =>
  status === "active" || status === "inactive" ? status : "background";

export const appState: AppState = {
  getPhase: () => read(SystemAppState.currentState),
  subscribe: (listener) => {
    const subscription = SystemAppState.addEventListener("change", (status) => listener(read(status)));
    return () => subscription.remove();
  },
};
