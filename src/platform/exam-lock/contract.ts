/** No options exist yet. */
type Options = Record<string, never>;

/** Locks a phone during an exam: the phone is muted, the app is pinned, and leaving the app is detected. */
export interface ExamLock {
  hasDndAccess(options: Options): Promise<boolean>;
  /** Asks the learner for the permission to mute the phone. Doesn't wait for the decision. */
  requestDndAccess(options: Options): void;
  isAppPinnned(options: Options): Promise<boolean>;
  pinApp(options: Options): void;
  startSecureTestModeDetection(options: Options): void;
  stopSecureTestModeDetection(options: Options): void;
  /** After `startSecureTestModeDetection`, calls the listener when the learner leaves the pinned app. */
  onExit(listener: () => void): () => void;
}
