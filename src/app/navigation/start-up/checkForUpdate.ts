/*
 * Compares the installed version with the school's bounds for the current platform, to tell
 * whether an update exists and whether it is forced.
 */
import type { SetAppVersionConfigData } from "@/core/app-state";
import { getCustomerConfig } from "@/core/config";
import { device } from "@/platform/device";

/** The school's bounds are decimal numbers, so version 3 with native version 10 counts as 3.1. */
const installedVersion = () => {
  const { APP_VERSION, NATIVE_VERSION } = getCustomerConfig();
  return Number.parseFloat(`${APP_VERSION}.${NATIVE_VERSION}`);
};

export function checkForUpdate(bounds: SetAppVersionConfigData) {
  const [lowest, highest] = device.isIos
    ? [bounds.minIosVersion, bounds.maxIosVersion]
    : [bounds.minAndroidVersion, bounds.maxAndroidVersion];
  // Version 3.45 with bounds 3 and 4 gets an optional update, with 4 and 5 a forced one.
  const isAppUpdateAvailable = installedVersion() < highest;
  return {
    isAppUpdateAvailable,
    isAppForceUpdateNeeded: isAppUpdateAvailable && installedVersion() < lowest,
  };
}
