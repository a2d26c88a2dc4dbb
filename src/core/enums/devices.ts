import type { ValueOf } from "./table";

/** The platform's device codes. */
export { type DeviceType, deviceType } from "@/core/constants";

/**
 * The same codes by short names. A course's `serverDeviceType` is a set of the first two as bits;
 * 5 and 6 are codes, not bits.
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

/** Which of the school's phone apps exist. */
export const MobileAppType = Object.freeze({
  NONE: 0,
  ANDROID: 1,
  IOS: 2,
  ALL: 3,
} as const);
export type MobileAppType = ValueOf<typeof MobileAppType>;

/** How far, in milliseconds, the server may be ahead before the phone's clock counts as out of sync. */
export const PHONE_AND_SERVER_TIME_OFFSET = 60000;
