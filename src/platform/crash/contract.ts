/** The crash reporter. Its methods never throw, and callers don't wait for them. */
export interface Crash {
  /** Tags all reports with the identifier of the running code. */
  start(bundleId: string): void;
  isStarted(): boolean;
  /**
   * After this call, uncaught errors in press handlers and timers are only reported. Without this call, such errors end
   * the app on phones. In browsers, the page always continues after such errors.
   */
  keepAlive(): void;
  notify(error: unknown): void;
  setUser(id: string, email: string, name: string): void;
  leaveBreadcrumb(text: string): void;
}
