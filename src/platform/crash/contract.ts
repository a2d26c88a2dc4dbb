/** The crash reporter. Its calls never throw and are not waited for. */
export interface Crash {
  /** Tags all reports with the identifier of the running code. */
  start(bundleId: string): void;
  isStarted(): boolean;
  /**
   * From now on a mistake in the answer to a press, or of a timer, is reported and no more. A phone would end the app for
   * it, where a browser goes on.
   */
  keepAlive(): void;
  notify(error: unknown): void;
  setUser(id: string, email: string, name: string): void;
  leaveBreadcrumb(text: string): void;
}
