import type { ValueOf } from "./valueOf";

/** Type of a downloaded file. `storageFolder` contains the folder for each type. */
export const storageType = Object.freeze({
  STORAGE_TYPE_COURSE: 0,
  STORAGE_TYPE_DISCUSSION_ATTACHMENTS: 1,
  STORAGE_TYPE_LESSON_ATTACHMENTS: 2,
  STORAGE_TYPE_TEST_ATTACHMENTS: 3,
  STORAGE_TYPE_CERTIFICATES: 4,
  STORAGE_TYPE_RESOURCE: 5,
} as const);
export type StorageType = ValueOf<typeof storageType>;

/** Folders in the download directory. */
export const storageFolder = Object.freeze({
  COURSE_FOLDER: "courseDownloads",
  DISCUSSION_ATTACHMENTS_FOLDER: "discussionAttachmentDownloads",
  LESSON_ATTACHMENTS_FOLDER: "courseAttachmentDownloads",
  TEST_ATTACHMENTS_FOLDER: "testAttachmentDownloads",
  CERTIFICATE_FOLDER: "certificateDownloads",
  RESOURCE_FOLDER: "pdfDownloads",
} as const);

/** Result of checking the download location. */
export const storagePermissionStatus = Object.freeze({
  PERMISSION_GRANTED_WRITABLE: 1,
  PERMISSION_GRANTED_NOT_WRITABLE: 2,
  PERMISSION_NOT_GRANTED: 3,
} as const);
export type StoragePermissionStatus = ValueOf<typeof storagePermissionStatus>;

/** State of one attachment's or certificate's download. */
export const attachmentDownloadingState = Object.freeze({
  NOT_DOWNLOADED: 0,
  IN_QUEUE: 1,
  IN_PROGRESS: 2,
  DOWNLOADED: 3,
  FAILED: 4,
  UNKNOWN: 5, // the file system has not been checked yet
} as const);
export type AttachmentDownloadingState = ValueOf<typeof attachmentDownloadingState>;

/** Sent as `action` to request the download URL of a lesson attachment. */
export const DownloadTypes = Object.freeze({
  ATTACHMENT_CONTENT: 11,
} as const);

/** State of the search for files that were downloaded to the phone earlier. */
export const scanDownloadState = Object.freeze({
  NOT_SCANNED: 1,
  SCANNING: 2,
  SCANNED: 3,
} as const);
export type ScanDownloadState = ValueOf<typeof scanDownloadState>;
