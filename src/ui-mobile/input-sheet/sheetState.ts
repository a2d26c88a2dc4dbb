import type { Sent } from "@/core/storage";
import { type AskType, type FileChooseTypes, attachmentUploadingState as states } from "@/ui-mobile/enums";
import type { EditedItem } from "./models";

type UploadingState = (typeof states)[keyof typeof states];

export interface SheetState {
  /** What the sheet is for while no earlier item is edited in it. */
  ownType: AskType;
  askType: AskType;
  message: string;
  data: EditedItem | null;
  /** See `SentNote`. */
  sent?: Sent;
  attachmentUrl: string | null;
  /** The upload whose reports count; 0 when there is none. */
  uploadId: number;
  fileUploadState: UploadingState;
  /** 0 to 100, with fraction. */
  uploadProgressInPercentage: number;
  selectedFileSize: number;
  uploadedFileSize: number;
  attachmentName: string;
  attachmentPreviewImage: string;
  isUploadFileSizeExceeded: boolean;
  isUploadCancelled: boolean;
  showFileChooser: boolean;
  fileChooseMode: FileChooseTypes | null;
  openFileAttachmentModal: boolean;
  openRemoveAttachmentModal: boolean;
  /** What was being written when an item was loaded to edit it; it comes back afterwards. */
  draft: SheetState | null;
}

export const noAttachment = {
  attachmentUrl: null,
  uploadId: 0,
  fileUploadState: states.NOT_UPLOADED,
  uploadProgressInPercentage: 0,
  selectedFileSize: 0,
  uploadedFileSize: 0,
  attachmentName: "",
  attachmentPreviewImage: "",
  isUploadFileSizeExceeded: false,
  isUploadCancelled: false,
  showFileChooser: false,
  fileChooseMode: null,
  openFileAttachmentModal: false,
  openRemoveAttachmentModal: false,
};

export const emptySheet = (ownType: AskType): SheetState => ({
  ...noAttachment,
  ownType,
  askType: ownType,
  message: "",
  data: null,
  draft: null,
});

/** While a file uploads, the text can not be sent and no other file be chosen. */
export const isUploading = ({ fileUploadState }: { fileUploadState: number }): boolean =>
  fileUploadState === states.IN_QUEUE || fileUploadState === states.IN_PROGRESS;

/** Whether an item that was sent before stands in the sheet. */
export const isEditing = ({ askType, ownType }: SheetState): boolean => askType !== ownType;
