export interface Interactions {
  /**
   * Runs the task when the app is idle, but after a second at the latest, because an animation may loop forever.
   * Returns a function to cancel the task.
   */
  runAfter(task: () => void): () => void;
  /** Adds `requestIdleCallback` for libraries that need it. Must be called before the first render. */
  supplyIdleTime(): void;
}
