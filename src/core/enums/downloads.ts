import type { ValueOf } from "./table";

export {
  type ScanDownloadState,
  type StoragePermissionStatus,
  scanDownloadState,
  storagePermissionStatus,
} from "@/core/constants";

/** Download state of a lesson or of one of its files. */
export const downloadState = Object.freeze({
  QUEUED: 1,
  INPROGRESS: 2,
  SUCCESS: 3,
  FAILED: 4,
  PARTIALLY_SUCCESS: 5, // some of the lesson's files are on the device
  OUTDATED_VERSION: 6, // the lesson has changed since it was downloaded
  INVALID: 7, // there is no record of a download
} as const);
export type DownloadState = ValueOf<typeof downloadState>;

export const downloadError = Object.freeze({
  STORAGE_FULL: 0,
  NO_INTERNET: 1,
  NO_WRITE_PERMISSION: 2,
  FILE_NOT_FOUND: 3,
  UNZIP_FAILED: 4,
  CONTENT_SIZE_MISMATCH: 5, // the downloaded file is empty, or its size differs from the announced size
  OTHERS: 100, // includes invalid download parameters
  INVALID: 101, // there is no error
} as const);
export type DownloadError = ValueOf<typeof downloadError>;

/** State of reconnecting to downloads that are still running after a restart of the app. */
export const reattachState = Object.freeze({
  NOT_ATTACHED: 1,
  ATTACHING: 2,
  ATTACHED: 3,
} as const);
export type ReattachState = ValueOf<typeof reattachState>;

/** Quality settings for downloads, worst first. The values are stored, and are also the text keys of the labels. */
export const downloadQuality = Object.freeze({
  AVERAGE: "averageQuality",
  GOOD: "goodQuality",
  BETTER: "betterQuality",
  BEST: "bestQuality",
} as const);
export type DownloadQuality = ValueOf<typeof downloadQuality>;
