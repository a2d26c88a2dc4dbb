import { crash } from "@/platform/crash";

/**
 * Sends handled errors to the crash reporting service. Reports contain the id, name and e-mail address of the learner
 * who signed in last.
 */
export const crashReporter = {
  notify: (error: unknown): void => crash.notify(error),
  setUser: (id: string, name: string, email: string): void => crash.setUser(id, email, name),
  /**
   * Does nothing. Reports keep the data of the last learner, so that a crash after signing out can still be traced to
   * this learner.
   */
  clearUser: (): void => {},
};

export const crashReporterSetUser = (id: string | number, name: string, email: string): void =>
  crashReporter.setUser(String(id), name, email);

export const crashReporterClearUser = (): void => crashReporter.clearUser();
