import type { ValueOf } from "./valueOf";

/** The server's device codes, sent as `device_type`. */
export const deviceType = Object.freeze({
  DEVICE_ANDROID: 1,
  DEVICE_IOS: 2,
  DEVICE_WEB: 4,
  DEVICE_WINDOWS: 5,
  DEVICE_MAC: 6,
} as const);
export type DeviceType = ValueOf<typeof deviceType>;

export const DEVICE_TYPE = deviceType;

/** Which native apps a school publishes (its setting `mobile_apps`). */
export const MOBILE_APPS = Object.freeze({
  PREVIEW_APP: 0,
  ANDROID_APP: 1,
  IOS_APP: 2,
  IOS_AND_ANDROID_APP: 3,
} as const);
