export interface Interactions {
  /**
   * Runs the task when the app has nothing more urgent to do, after a second at the latest: an animation
   * that loops never ends. Returns the way to cancel it.
   */
  runAfter(task: () => void): () => void;
  /** For libraries that ask for idle time themselves. Called before any view is drawn. */
  supplyIdleTime(): void;
}
