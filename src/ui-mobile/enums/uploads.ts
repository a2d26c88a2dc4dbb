import type { ValueOf } from "./table";

/** Where the learner picks a file. */
export const FileChooseTypes = Object.freeze({
  FROM_FILE_BROWSER: 1,
  FROM_CAMERA: 2,
  FROM_PHOTO_LIBRARY: 3,
} as const);
export type FileChooseTypes = ValueOf<typeof FileChooseTypes>;

export const fileChooseTypes = FileChooseTypes;

/** Why an upload failed: one table, that of the uploader. */
export { uploadErrors, uploadErrors as UploadErrors } from "@/core/constants";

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
