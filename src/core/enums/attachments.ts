import { attachmentDownloadingState, attachmentUploadingState, storageType } from "@/core/constants";
import type { ValueOf } from "./table";

export const AttachmentUploadingState = attachmentUploadingState;
export type AttachmentUploadingState = ValueOf<typeof AttachmentUploadingState>;

/**
 * State of an attachment's download. It is also sent as the `type` of messages to the web pages for discussions and
 * quizzes.
 */
export const AttachmentDownloadingState = attachmentDownloadingState;

/** Type of a downloaded file. */
export const StorageType = storageType;
export type StorageType = ValueOf<typeof StorageType>;

export { attachmentDownloadingState, attachmentUploadingState, storageType };
