/** The over-the-air update whose code is running. */
export interface RunningUpdate {
  label: string;
  version: string;
  description: string;
}

export interface WatchOptions {
  /** Minimum time in the background before a mandatory update restarts the app. */
  minimumBackgroundMs: number;
  /** Must finally call `restart` of `Updates`. */
  restart(): Promise<void>;
}

export interface Updates {
  /** Null while the code from the installation is running. */
  getRunning(): RunningUpdate | null;
  /**
   * Checks for updates now and whenever the app returns to the foreground. A new update is used from the next start. A
   * mandatory one restarts the app when it next returns to the foreground. Returns a function to stop.
   */
  watch(options: WatchOptions): () => void;
  /** Restarts the app's JavaScript with the newest code on the device. */
  restart(): Promise<void>;
}
