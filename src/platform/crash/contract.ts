/** The crash reporter. Its methods never throw, and callers don't wait for them. */
export interface Crash {
  /** Tags all reports with the identifier of the running code. */
  start(bundleId: string): void;
  isStarted(): boolean;
  /**
   * From now on, uncaught errors in press handlers and timers are only reported. Otherwise they would end the app on
   * phones, while browsers continue.
   */
  keepAlive(): void;
  notify(error: unknown): void;
  setUser(id: string, email: string, name: string): void;
  leaveBreadcrumb(text: string): void;
}
