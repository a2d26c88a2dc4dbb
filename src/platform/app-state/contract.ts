export type AppPhase = "active" | "inactive" | "background";

export interface AppState {
  getPhase(): AppPhase;
  /** Returns the way to unsubscribe. */
  subscribe(listener: (phase: AppPhase) => void): () => void;
}
