import type { ValueOf } from "./table";

export const AttachmentUploadingState = Object.freeze({
  NOT_UPLOADED: 0,
  IN_QUEUE: 1,
  IN_PROGRESS: 2,
  UPLOADED: 3,
  FAILED: 4,
} as const);
export type AttachmentUploadingState = ValueOf<typeof AttachmentUploadingState>;

export const attachmentUploadingState = AttachmentUploadingState;

/** Also travels as the `type` of messages into the discussion and quiz pages. */
export const attachmentDownloadingState = Object.freeze({
  NOT_DOWNLOADED: 0,
  IN_QUEUE: 1,
  IN_PROGRESS: 2,
  DOWNLOADED: 3,
  FAILED: 4,
  UNKNOWN: 5,
} as const);

export const AttachmentDownloadingState = attachmentDownloadingState;

/** Storage area of a downloaded file. */
export const StorageType = Object.freeze({
  STORAGE_TYPE_COURSE: 0,
  STORAGE_TYPE_DISCUSSION_ATTACHMENTS: 1,
  STORAGE_TYPE_LESSON_ATTACHMENTS: 2,
  STORAGE_TYPE_TEST_ATTACHMENTS: 3,
  STORAGE_TYPE_CERTIFICATES: 4,
  STORAGE_TYPE_RESOURCE: 5,
} as const);
export type StorageType = ValueOf<typeof StorageType>;

/** The areas of lesson and discussion files; `StorageType` knows newsfeed resources too. */
export const storageType = Object.freeze({
  STORAGE_TYPE_COURSE: 0,
  STORAGE_TYPE_DISCUSSION_ATTACHMENTS: 1,
  STORAGE_TYPE_LESSON_ATTACHMENTS: 2,
  STORAGE_TYPE_TEST_ATTACHMENTS: 3,
  STORAGE_TYPE_CERTIFICATES: 4,
} as const);
