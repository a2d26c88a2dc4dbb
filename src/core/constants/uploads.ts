import type { ValueOf } from "./valueOf";

/** The purpose of an upload, sent as `action` with the request for its signed URL. */
export const uploadTypes = Object.freeze({
  ANSWER_EXPLANATION: 2,
  DISCUSSION_ATTACHMENTS_UPLOAD: 4,
  UPLOAD_PROFILE_IMAGE: 8,
  UPLOAD_TEST_ANSWER: 22,
  AUTOSAVE_CONTENT: 24,
  POST_DISCUSSION_ATTACHMENTS_UPLOAD: 35,
  COMMUNITY_AATTACHMENTS_UPLOAD: 38,
  CERTIFICATE_PDF: 44,
} as const);
export type UploadType = ValueOf<typeof uploadTypes>;

/** The source from which the learner picks a file. */
export const fileChooseTypes = Object.freeze({
  FROM_FILE_BROWSER: 1,
  FROM_CAMERA: 2,
  FROM_PHOTO_LIBRARY: 3,
} as const);
export type FileChooseType = ValueOf<typeof fileChooseTypes>;

/** Why the camera permission is requested. */
export const cameraAccessType = Object.freeze({
  QR_CODE_SCANNER: 0,
  ATTACHMENTS_UPLOAD: 1,
} as const);
export type CameraAccessType = ValueOf<typeof cameraAccessType>;

/** Error codes that the `onError` callback of an upload gets. */
export const uploadErrors = Object.freeze({
  FILE_SIZE_TOO_HIGH: 0,
  FILE_UPLOAD_FAILED: 1,
  FILE_SELECTION_FAILED: 2,
  FILE_TYPE_NOT_SUPPORTED: 3, // only for answer sheets of offline quizzes, which must be PDFs
  FILE_UPLOAD_CANCELED: 4,
} as const);
export type UploadError = ValueOf<typeof uploadErrors>;

/** Limits for the learner's input. A megabyte is 1024 × 1024 bytes. */
export const maxLimits = Object.freeze({
  MAX_ATTACHMENT_FILE_SIZE_IN_MB: 16,
  DISCUSSION_INPUT_MAX_CHAR: 1000,
  COMMUNITY_ATTACHMENT_CHARACTER_LENGHT: 128,
  FEATURED_IMAGE_FILE_SIZE_IN_MB: 5,
} as const);

export const attachmentUploadingState = Object.freeze({
  NOT_UPLOADED: 0,
  IN_QUEUE: 1,
  IN_PROGRESS: 2,
  UPLOADED: 3,
  FAILED: 4,
} as const);
export type AttachmentUploadingState = ValueOf<typeof attachmentUploadingState>;
