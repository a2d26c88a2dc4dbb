export interface Interactions {
  /**
   * Runs the task when running animations and touches have ended, after a second at the latest: an animation
   * that loops never ends. Returns the way to cancel it.
   */
  runAfter(task: () => void): () => void;
}
