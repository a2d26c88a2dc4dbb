import type { SetAppVersionConfigData } from "@/core/app-state";
import { getCustomerConfig } from "@/core/config";
import { isMacApp, isWindowsApp } from "@/core/utils";
import { device } from "@/platform/device";

/**
 * Combines the app's version and its native version into one decimal number, because the school's version
 * limits are decimal numbers. Version 3 with native version 10 becomes 3.1, which is lower than 3.9.
 */
const installedVersion = () => {
  const { APP_VERSION, NATIVE_VERSION } = getCustomerConfig();
  return Number.parseFloat(`${APP_VERSION}.${NATIVE_VERSION}`);
};

/** An unknown installed version is NaN, which never counts as outdated. */
function compare(installed: number, [lowest, highest]: number[]) {
  const isAvailable = installed < highest;
  return { isAvailable, isForced: isAvailable && installed < lowest };
}

export function checkForUpdate(bounds: SetAppVersionConfigData) {
  const { isAvailable, isForced } = compare(
    installedVersion(),
    device.isIos
      ? [bounds.minIosVersion, bounds.maxIosVersion]
      : [bounds.minAndroidVersion, bounds.maxAndroidVersion],
  );
  return { isAppUpdateAvailable: isAvailable, isAppForceUpdateNeeded: isForced };
}

/** The global object that the desktop apps provide to the web page inside them. */
interface DesktopPage {
  desktopShell?: { getAppVersion(): Promise<string> };
}

async function shellVersion(): Promise<number> {
  try {
    return Number.parseFloat((await (globalThis as DesktopPage).desktopShell?.getAppVersion()) ?? "");
  } catch (error) {
    console.log("Error in getting windows app version", error);
    return Number.NaN;
  }
}

/** Checks whether the desktop app itself has to be updated. Not used in the phone app. */
export async function checkForDesktopAppUpdate(bounds: SetAppVersionConfigData) {
  const isDesktop = isWindowsApp() || isMacApp();
  const { isAvailable, isForced } = compare(
    isDesktop ? await shellVersion() : Number.NaN,
    isMacApp()
      ? [bounds.minMacVersion, bounds.maxMacVersion]
      : [bounds.minWindowsVersion, bounds.maxWindowsVersion],
  );
  return { isDesktopAppUpdateAvailable: isAvailable, isDesktopAppForceUpdateAvailable: isForced };
}
