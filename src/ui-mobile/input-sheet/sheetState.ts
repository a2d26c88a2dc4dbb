import { type AskType, type FileChooseTypes, attachmentUploadingState as states } from "@/ui-mobile/enums";
import type { SheetInput } from "./models";

type UploadingState = (typeof states)[keyof typeof states];

export interface SheetState {
  askType: AskType;
  message: string;
  data: unknown;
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
  showFileChooser: boolean;
  fileChooseMode: FileChooseTypes | null;
  openFileAttachmentModal: boolean;
  openRemoveAttachmentModal: boolean;
}

const noAttachment = {
  attachmentUrl: null,
  uploadId: 0,
  fileUploadState: states.NOT_UPLOADED,
  uploadProgressInPercentage: 0,
  selectedFileSize: 0,
  uploadedFileSize: 0,
  attachmentName: "",
  attachmentPreviewImage: "",
  isUploadFileSizeExceeded: false,
  showFileChooser: false,
  fileChooseMode: null,
  openFileAttachmentModal: false,
  openRemoveAttachmentModal: false,
};

export const emptySheet = (askType: AskType): SheetState => ({
  ...noAttachment,
  askType,
  message: "",
  data: null,
});

export interface UploadProgress {
  fraction: number;
  sentBytes: number;
  totalBytes: number;
  url: string;
  name: string;
}

export type UploadReport =
  | { type: "started" }
  | ({ type: "progress" } & UploadProgress)
  | { type: "succeeded"; url: string }
  | { type: "failed"; isTooLarge: boolean };

export type SheetEvent =
  | { type: "loaded"; input: SheetInput }
  | { type: "typed"; message: string }
  | { type: "sent" }
  | { type: "chooserOpened" }
  /** Without a source the learner closed the chooser. */
  | { type: "chooserClosed"; source?: FileChooseTypes }
  | { type: "uploadCalled"; id: number }
  | { type: "upload"; id: number; report: UploadReport }
  | { type: "statusClosed" }
  | { type: "removeAsked"; isOpen: boolean }
  | { type: "removed" };

/** While a file is on its way, nothing is sent and no other is chosen. */
export const isUploading = ({ fileUploadState }: Pick<SheetState, "fileUploadState">): boolean =>
  fileUploadState === states.IN_QUEUE || fileUploadState === states.IN_PROGRESS;

function follow(state: SheetState, report: UploadReport): SheetState {
  if (report.type === "started")
    return { ...state, fileUploadState: states.IN_QUEUE, openFileAttachmentModal: true };
  if (report.type === "progress")
    return {
      ...state,
      fileUploadState: states.IN_PROGRESS,
      uploadProgressInPercentage: report.fraction * 100,
      uploadedFileSize: report.sentBytes,
      selectedFileSize: report.totalBytes,
      attachmentName: report.name,
      attachmentPreviewImage: report.url,
    };
  const ended = { ...state, uploadId: 0 };
  if (report.type === "failed")
    return { ...ended, fileUploadState: states.FAILED, isUploadFileSizeExceeded: report.isTooLarge };
  return {
    ...ended,
    fileUploadState: states.UPLOADED,
    attachmentUrl: report.url,
    openFileAttachmentModal: false,
  };
}

const load = ({ type, attachmentUrl, data, message }: SheetInput): SheetState => ({
  ...emptySheet(type),
  attachmentUrl: attachmentUrl || null,
  data: data ?? null,
  message: message ?? "",
});

export function sheetReducer(state: SheetState, event: SheetEvent): SheetState {
  switch (event.type) {
    case "loaded":
      return load(event.input);
    case "typed":
      return { ...state, message: event.message };
    case "sent":
      // What was sent stays until the screen empties the sheet: after a failure it goes out again as it was.
      return state.fileUploadState === states.FAILED
        ? { ...state, fileUploadState: states.NOT_UPLOADED, isUploadFileSizeExceeded: false }
        : state;
    case "chooserOpened":
      return { ...state, showFileChooser: true, fileChooseMode: null, openFileAttachmentModal: false };
    case "chooserClosed":
      return { ...state, showFileChooser: false, fileChooseMode: event.source ?? null };
    case "uploadCalled":
      return { ...state, uploadId: event.id, fileChooseMode: null };
    case "upload":
      return event.id === state.uploadId ? follow(state, event.report) : state;
    case "statusClosed":
      return { ...state, openFileAttachmentModal: false };
    case "removeAsked":
      return { ...state, openRemoveAttachmentModal: event.isOpen };
    case "removed":
      return { ...state, ...noAttachment };
  }
}
