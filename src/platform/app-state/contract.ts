/**
 * The app's phase, which can be read directly or followed through a subscription.
 */
export type AppPhase = "active" | "inactive" | "background";

export interface AppState {
  getPhase(): AppPhase;
  subscribe(listener: (phase: AppPhase) => void): () => void;
}
