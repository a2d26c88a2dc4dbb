/*
 * Defines the numeric steps, outcomes, video states and error codes of a system check as frozen
 * tables, and maps error codes to text keys. The exported types are derived from the tables, so a
 * new entry widens its type by itself. The label table isn't linked to the codes by type: a code
 * without a label, such as 0, results in undefined.
 */
import type { Lookup, ValueOf } from "./table";

/** Steps of the system check. */
export const TroubleShootStates = Object.freeze({
  IDLE: 0,
  CHECKING_NETWORK_ACCESS: 1,
  CHECKING_CDN_ACCESS: 2,
  CHECKING_INTERNET_SPEED: 3,
  CHECKING_OS_VERSION: 4,
  CHECKING_DISK_SPACE: 5,
  GETTING_NATIVE_LOGS: 6,
  UPLOADING_REPORT: 7,
  COMPLETED: 8,
} as const);
export type TroubleShootStates = ValueOf<typeof TroubleShootStates>;

/**
 * The tables reuse the same numbers: 3 means FAILED here but INTERNET_SPEED_LESS among the error
 * codes, so never compare values across tables.
 */
export const TroubleShootResults = Object.freeze({
  IDLE: 0,
  INPROGRESS: 1,
  SUCCESS: 2,
  FAILED: 3,
} as const);
export type TroubleShootResults = ValueOf<typeof TroubleShootResults>;

/** State of the system check's test video. */
export const troubleShootVideoStatus = Object.freeze({
  PLAY_PENDING: 1,
  PLAY_SUCCESS: 2,
  PLAY_FAILED: 3,
} as const);

/** The first failed step of the system check. */
export const troubleShootErrorCodes = Object.freeze({
  IDLE: 0,
  DEVICE_OFFLINE: 1,
  CANNOT_ACCESS_INTERNET: 2,
  INTERNET_SPEED_LESS: 3,
  CANNOT_ACCESS_CDN: 4,
  ANDROID_VERSION_NOT_SUPPORTED: 5,
  IOS_VERSION_NOT_SUPPORTED: 6,
  CHROME_VERSION_NOT_SUPPORTED: 9,
  SAFARI_VERSION_NOT_SUPPORTED: 10,
  DISK_SPACE_LOW: 11,
  UPLOAD_REPORT_FAILED: 12,
} as const);
/**
 * The codes jump from 6 to 9, so 7 and 8 aren't part of this type.
 */
export type TroubleShootErrorCodes = ValueOf<typeof troubleShootErrorCodes>;

/** Text keys for the error codes that have an explanation. */
export const troubleShootErrorLabels: Lookup<number, string> = Object.freeze({
  1: "device_offline",
  2: "cannot_access_internet",
  3: "internet_speed_less",
  4: "cannot_access_cdn",
  5: "android_version_not_supported",
  6: "ios_version_not_supported",
  9: "chrome_version_not_supported",
  10: "safari_version_not_supported",
  11: "disk_space_too_low",
  12: "upload_report_failed",
});
