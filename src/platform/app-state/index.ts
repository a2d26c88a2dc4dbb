import { type AppStateStatus, AppState as SystemAppState } from "react-native";
import type { AppPhase, AppState } from "./contract";

export type { AppPhase } from "./contract";

// A process that was started for a push message alone has no screen.
const read = (status: AppStateStatus): AppPhase =>
  status === "active" || status === "inactive" ? status : "background";

export const appState: AppState = {
  getPhase: () => read(SystemAppState.currentState),
  subscribe: (listener) => {
    const subscription = SystemAppState.addEventListener("change", (status) => listener(read(status)));
    return () => subscription.remove();
  },
};
