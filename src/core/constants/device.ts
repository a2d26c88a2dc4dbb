import { device } from "@/platform/device";
import { type DeviceType, deviceType } from "./deviceTables";

/** The server's code for the type of this device. A browser counts as an Android phone. */
export const OS: DeviceType = device.isIos ? deviceType.DEVICE_IOS : deviceType.DEVICE_ANDROID;
export const OS_TYPE = OS;
export const getDeviceType = () => OS;
export const isMobileDevice = () => true;

/** The Android release, such as "7.1.2"; 0 on iOS. */
export const AndroidVersion: string | 0 = device.isIos ? 0 : device.osRelease;
export const ANDROID_VERSION = AndroidVersion;

/** Size of the screen when the app was started. */
export const { width, height } = device.getScreenSize();

/** Enables more logs, and delays the file picker so that a debugger can attach. */
export const isDevelopmentMode: boolean = false;

const robotoUnlessIos = (name: string) => (device.isIos ? "System" : name);
export const FontsConstant = Object.freeze({
  FONT_FAMILY: robotoUnlessIos("Roboto"),
  FONT_FAMILY_MEDIUM: robotoUnlessIos("Roboto-Medium"),
  FONT_FAMILY_BLACK: robotoUnlessIos("Roboto-Black"),
  FONT_FAMILY_LIGHT: robotoUnlessIos("Roboto-Light"),
  FONT_FAMILY_BOLD: robotoUnlessIos("Roboto-Bold"),
  FONT_FAMILY_IOS_WEB: device.isIos ? "-apple-system" : "Roboto",
});
