import { getCustomerConfig, type SchoolData } from "@/core/config-state";
import { deviceType, IOS_REVIEW_PROXY_PELLUMO_SCHOOL_ID, paymentType } from "@/core/constants";
import { device } from "@/platform/device";

type PellumoSupport = Pick<SchoolData, "is_pellumo_android_enabled" | "is_pellumo_ios_enabled">;

/** Whether the institute allows the multi-institute app on this operating system. */
export function checkOSPellumoSupport(schoolSettings?: PellumoSupport | null): boolean {
  const config = getCustomerConfig();
  if (!config.IS_PELLUMO_APP) return false;
  const settings = schoolSettings ?? config;
  return Boolean(device.isIos ? settings.is_pellumo_ios_enabled : settings.is_pellumo_android_enabled);
}

/**
 * Whether the multi-institute app sells through the phone's app store. It only does so for the institute that the app
 * store's reviewers open.
 */
export function isPellumoInAppMode(): boolean {
  const { IS_PELLUMO_APP, SCHOOL_ID, PAYMENT_TYPE } = getCustomerConfig();
  return (
    Boolean(IS_PELLUMO_APP) &&
    Number(SCHOOL_ID) === IOS_REVIEW_PROXY_PELLUMO_SCHOOL_ID &&
    Number.parseInt(String(PAYMENT_TYPE), 10) === paymentType.IN_APP_PAYMENT
  );
}

const webDevices: readonly number[] = [
  deviceType.DEVICE_WEB,
  deviceType.DEVICE_WINDOWS,
  deviceType.DEVICE_MAC,
];

/** Always false, because this app counts as an Android or iOS app even when it runs in a browser. */
export const isWebPlatformBasedApp = webDevices.includes(
  device.isIos ? deviceType.DEVICE_IOS : deviceType.DEVICE_ANDROID,
);

/** Global flags that the desktop apps set. */
const shell = globalThis as { isWinApp?: boolean; isMacApp?: boolean };

export const isWindowsApp = (): boolean => Boolean(shell.isWinApp);
export const isMacApp = (): boolean => Boolean(shell.isMacApp);

export const getIsServer = (): boolean => typeof window === "undefined";
