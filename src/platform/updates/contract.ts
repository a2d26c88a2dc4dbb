/** The over-the-air update whose code is running. */
export interface RunningUpdate {
  label: string;
  version: string;
  description: string;
}

export interface WatchOptions {
  /** How long the app must have been away before a mandatory update restarts it. */
  minimumBackgroundMs: number;
  /** Has to end with the `restart` below. */
  restart(): Promise<void>;
}

export interface Updates {
  /** Nothing when the code that came with the installation is running. */
  getRunning(): RunningUpdate | null;
  /**
   * Looks for updates now and whenever the app comes back. A new one takes over at the next start, a
   * mandatory one when the app next comes back. Returns the way to stop.
   */
  watch(options: WatchOptions): () => void;
  /** Starts the app's code anew, the newest that is there. */
  restart(): Promise<void>;
}
