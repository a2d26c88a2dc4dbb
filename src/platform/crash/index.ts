import type { Crashlytics } from "@react-native-firebase/crashlytics";
import type { Crash } from "./contract";

type Kit = typeof import("@react-native-firebase/crashlytics");

let hasStarted = false;
let isKeptAlive = false;

/** Runs `task` with the crash reporter. Builds without Firebase's settings have no crash reporter. */
async function use(task: (kit: Kit, reporter: Crashlytics) => unknown) {
  try {
    const kit = await import("@react-native-firebase/crashlytics");
    await task(kit, kit.getCrashlytics());
  } catch (error) {
    console.log("The crash reporter is not available", String(error));
  }
}

const asError = (error: unknown) => (error instanceof Error ? error : new Error(describe(error)));
const describe = (error: unknown) => (typeof error === "string" ? error : JSON.stringify(error));

export const crash: Crash = {
  start: (bundleId) => {
    hasStarted = true;
    use((kit, reporter) => kit.setAttribute(reporter, "codeBundleId", bundleId));
  },
  isStarted: () => hasStarted,
  keepAlive: () => {
    // `keepAlive` is called again when the app is reopened while its process is still running.
    if (isKeptAlive) return;
    isKeptAlive = true;
    const tellSystem = ErrorUtils.getGlobalHandler();
    const isFatal = false;
    ErrorUtils.setGlobalHandler((error) => {
      // `firebase.json` turns off Firebase's own reports of these errors, which would count as crashes.
      crash.notify(error);
      tellSystem(error, isFatal);
    });
  },
  notify: (error) => void use((kit, reporter) => kit.recordError(reporter, asError(error))),
  setUser: (id, email, name) =>
    void use(async (kit, reporter) => {
      await kit.setUserId(reporter, id);
      await kit.setAttributes(reporter, { email, name });
    }),
  leaveBreadcrumb: (text) => void use((kit, reporter) => kit.log(reporter, text)),
};
