import { attachmentDownloadingState, attachmentUploadingState, storageType } from "@/core/constants";
import type { ValueOf } from "./table";

export const AttachmentUploadingState = attachmentUploadingState;
export type AttachmentUploadingState = ValueOf<typeof AttachmentUploadingState>;

/** Also travels as the `type` of messages into the discussion and quiz pages. */
export const AttachmentDownloadingState = attachmentDownloadingState;

/** Storage area of a downloaded file. */
export const StorageType = storageType;
export type StorageType = ValueOf<typeof StorageType>;

export { attachmentDownloadingState, attachmentUploadingState, storageType };
