import type { ValueOf } from "./table";

/** Where the learner picks a file. */
export const FileChooseTypes = Object.freeze({
  FROM_FILE_BROWSER: 1,
  FROM_CAMERA: 2,
  FROM_PHOTO_LIBRARY: 3,
} as const);
export type FileChooseTypes = ValueOf<typeof FileChooseTypes>;

export const fileChooseTypes = FileChooseTypes;

/** Why a profile photo upload failed. */
export const UploadErrors = Object.freeze({
  FILE_SIZE_TOO_HIGH: 0,
  FILE_UPLOAD_FAILED: 1,
  FILE_SELECTION_FAILED: 2,
} as const);
export type UploadErrors = ValueOf<typeof UploadErrors>;

/**
 * Why an attachment upload failed. The uploader itself reports other codes from 3 on: compare those with its own
 * table in the core constants, where 3 is a refused file type and 4 a cancelled transfer.
 */
export const uploadErrors = Object.freeze({
  FILE_SIZE_TOO_HIGH: 0,
  FILE_UPLOAD_FAILED: 1,
  FILE_SELECTION_FAILED: 2,
  CHOOSING_FILE_CANCELLED: 3,
} as const);

/** What an upload is for. The core table adds answer explanations and lacks community attachments. */
export const uploadTypes = Object.freeze({
  AUTOSAVE_CONTENT: 24,
  UPLOAD_TEST_ANSWER: 22,
  UPLOAD_PROFILE_IMAGE: 8,
  DISCUSSION_ATTACHMENTS_UPLOAD: 4,
  POST_DISCUSSION_ATTACHMENTS_UPLOAD: 35,
  COMMUNITY_AATTACHMENTS_UPLOAD: 38,
  CERTIFICATE_PDF: 44,
} as const);
export type UploadTypes = ValueOf<typeof uploadTypes>;

/** Limits of the learner's input; a megabyte is 1024 × 1024 bytes. */
export const maxLimits = Object.freeze({
  MAX_ATTACHMENT_FILE_SIZE_IN_MB: 16,
  DISCUSSION_INPUT_MAX_CHAR: 1000,
  FEATURED_IMAGE_FILE_SIZE_IN_MB: 5,
} as const);

/** Messages into a quiz or discussion page while it uploads a file. */
export const UploaderEvents = Object.freeze({
  UPLOADING: "@upload/uploading",
  SUCCESS: "@upload/success",
  FAILURE: "@upload/failed",
  CLOSED: "@upload/serviceClosed",
} as const);
export type UploaderEvents = ValueOf<typeof UploaderEvents>;
