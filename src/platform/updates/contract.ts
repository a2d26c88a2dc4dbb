/** The over-the-air update whose code is running. */
export interface RunningUpdate {
  label: string;
  version: string;
  description: string;
}

export interface WatchOptions {
  /** Minimum time in the background before a mandatory update restarts the app. */
  minimumBackgroundMs: number;
  /** Called when a mandatory update must be applied. This function must call `updates.restart()` after any cleanup. */
  restart(): Promise<void>;
}

export interface Updates {
  /** Null if the app runs the code with which it was installed. */
  getRunning(): RunningUpdate | null;
  /**
   * Checks for updates now and whenever the app returns to the foreground. A new update is used from the next start. If
   * the update is mandatory, the app restarts when it returns to the foreground after `minimumBackgroundMs` or more.
   * Returns a function to stop the checks.
   */
  watch(options: WatchOptions): () => void;
  /** Restarts the app's JavaScript with the newest code on the device. */
  restart(): Promise<void>;
}
