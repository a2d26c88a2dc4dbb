/** The crash reporter. Its methods never throw, and callers don't wait for them. */
export interface Crash {
  /** Adds `bundleId`, which identifies the running release of the app's code, to all reports. */
  start(bundleId: string): void;
  isStarted(): boolean;
  /** After this call, uncaught errors are only reported. Without it, they end the app on phones. */
  keepAlive(): void;
  notify(error: unknown): void;
  setUser(id: string, email: string, name: string): void;
  leaveBreadcrumb(text: string): void;
}
