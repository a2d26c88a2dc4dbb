import type { ValueOf } from "./table";

/** The server's device codes. */
export { type DeviceType, deviceType } from "@/core/constants";

/**
 * The codes of `deviceType` under shorter names. A course's `serverDeviceType` is a bit mask of `ANDROID` and `IOS`.
 */
export const serverDeviceType = Object.freeze({
  ANDROID: 1,
  IOS: 2,
  WEB: 4,
  WINDOWS: 5,
  MAC: 6,
} as const);

export const MobileAppStatus = Object.freeze({
  UNAVAILABLE: 0,
  AVAILABLE: 1,
} as const);
export type MobileAppStatus = ValueOf<typeof MobileAppStatus>;

/** Which native apps the school has. */
export const MobileAppType = Object.freeze({
  NONE: 0,
  ANDROID: 1,
  IOS: 2,
  ALL: 3,
} as const);
export type MobileAppType = ValueOf<typeof MobileAppType>;

/** Tolerated difference between the server's time and the phone's clock, in milliseconds. */
export const PHONE_AND_SERVER_TIME_OFFSET = 60000;
