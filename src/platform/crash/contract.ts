/** The crash reporter. Its methods never throw, and callers don't wait for them. */
export interface Crash {
  /** Tags all reports with the identifier of the running code. */
  start(bundleId: string): void;
  isStarted(): boolean;
  /**
   * After this call, uncaught errors in press handlers and timers are only reported. Without it, they would end the app
   * on phones. In browsers, the page continues after such errors anyway.
   */
  keepAlive(): void;
  notify(error: unknown): void;
  setUser(id: string, email: string, name: string): void;
  leaveBreadcrumb(text: string): void;
}
