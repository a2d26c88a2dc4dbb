export type AppPhase = "active" | "inactive" | "background";

export interface AppState {
  getPhase(): AppPhase;
  /** Returns a function to unsubscribe. */
  subscribe(listener: (phase: AppPhase) => void): () => void;
}
