/*
 * Derives the app's phase from the page's visibility, and lets the simulated device set it too.
 * Both ways go through one function, which ignores a repeated phase.
 */
import { exposeControls } from "../simulated-device";
import type { AppPhase, AppState } from "./contract";

export type { AppPhase } from "./contract";

const listeners = new Set<(phase: AppPhase) => void>();
const seen = (): AppPhase => (document.visibilityState === "hidden" ? "background" : "active");
let phase = seen();

function set(next: AppPhase) {
  if (next === phase) return;
  phase = next;
  // The copy lets a listener subscribe or unsubscribe others during the loop.
  for (const listener of [...listeners]) listener(next);
}

exposeControls("appState", { set });
document.addEventListener("visibilitychange", () => set(seen()));

export const appState: AppState = {
  getPhase: () => phase,
  subscribe: (listener) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
