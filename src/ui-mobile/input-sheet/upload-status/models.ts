/*
 * Props that the upload dialog passes on to its body and footer: the state and figures of one
 * upload, and the callbacks for converting sizes, cancelling, retrying and closing.
 */
import type { UploadServices } from "../models";

export interface UploadStatusProps
  extends Pick<UploadServices, "convertBytesToSize" | "cancelCurrentUpload"> {
  /** One of `attachmentUploadingState`. */
  fileUploadStatus: number;
  isModalOpened: boolean;
  selectedFileSize: number;
  uploadedFileSize: number;
  uploadPercentage: number;
  isUploadFileSizeExceeded?: boolean;
  isUploadCancelled?: boolean;
  attachmentName?: string;
  /** This prop has no effect. */
  attachmentPreviewImage?: string;
  retryFunction: () => void;
  closeModal: () => void;
}
