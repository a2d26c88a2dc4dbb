export interface Interactions {
  /**
   * Runs the task when the app is idle, but after one second at the latest, because an endless animation may keep the
   * app busy. Returns a function to cancel the task.
   */
  runAfter(task: () => void): () => void;
  /** Adds `requestIdleCallback` for libraries that need it. Must be called before the first render. */
  supplyIdleTime(): void;
}
