import { type AskType, type FileChooseTypes, attachmentUploadingState as states } from "@/core/enums";
import type { UnconfirmedEntry } from "@/core/storage";
import type { EditedItem } from "./models";

type UploadingState = (typeof states)[keyof typeof states];

export interface SheetState {
  /** Type of new texts: question, reply or note. */
  ownType: AskType;
  /** Type of the text in the field: `ownType`, or for example `NOTES_EDIT` while a saved note is edited. */
  askType: AskType;
  message: string;
  data: EditedItem | null;
  /** Set if the text was sent, but the response hasn't arrived. */
  sent?: UnconfirmedEntry;
  attachmentUrl: string | null;
  /** Id of the current upload, or 0 if there is none. Reports of other uploads are ignored. */
  uploadId: number;
  fileUploadState: UploadingState;
  /** Progress of the upload from 0 to 100, not rounded. */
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
  /**
   * The unsent text that was in the field before an existing text was loaded for editing. It is restored
   * after the edit.
   */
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

/** Whether a file is uploading. Until the upload has ended, the text can't be sent, and no other file can be chosen. */
export const isUploading = ({ fileUploadState }: { fileUploadState: number }): boolean =>
  fileUploadState === states.IN_QUEUE || fileUploadState === states.IN_PROGRESS;

export const isEditing = ({ askType, ownType }: SheetState): boolean => askType !== ownType;
