/** No call takes an option yet. */
type Options = Record<string, never>;

/** Keeps a phone in one exam: silent, pinned to the app, and watched for whoever leaves it. */
export interface ExamLock {
  hasDndAccess(options: Options): Promise<boolean>;
  /** Asks the system for the right to silence the phone; the learner decides later. */
  requestDndAccess(options: Options): void;
  isAppPinnned(options: Options): Promise<boolean>;
  pinApp(options: Options): void;
  startSecureTestModeDetection(options: Options): void;
  stopSecureTestModeDetection(options: Options): void;
  /** While the watch runs, hears of a learner who left the pinned app. Returns the way to unsubscribe. */
  onExit(listener: () => void): () => void;
}
