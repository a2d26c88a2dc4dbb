/** The crash reporter. Its calls never throw and are not waited for. */
export interface Crash {
  /** Tags all reports with the identifier of the running code. */
  start(bundleId: string): void;
  isStarted(): boolean;
  notify(error: unknown): void;
  setUser(id: string, email: string, name: string): void;
  leaveBreadcrumb(text: string): void;
}
