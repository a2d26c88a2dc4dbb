import type { Crashlytics } from "@react-native-firebase/crashlytics";
import type { Crash } from "./contract";

type Kit = typeof import("@react-native-firebase/crashlytics");

let hasStarted = false;
let isKeptAlive = false;

/** Builds without the service's settings have no reporter: the calls then end here. */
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
    // The screens are mounted again when a closed app is opened while its process still runs.
    if (isKeptAlive) return;
    isKeptAlive = true;
    const tellSystem = ErrorUtils.getGlobalHandler();
    const isFatal = false;
    ErrorUtils.setGlobalHandler((error) => {
      // The kit would report it as a crash; `firebase.json` tells it to leave reporting to the app and the system.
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
