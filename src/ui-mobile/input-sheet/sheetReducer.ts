import { type FileChooseTypes, attachmentUploadingState as states } from "@/core/enums";
import type { UnconfirmedEntry } from "@/core/storage";
import type { SheetInput } from "./models";
import { emptySheet, isEditing, isUploading, noAttachment, type SheetState } from "./sheetState";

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
  | { type: "failed"; isTooLarge?: boolean; isCancelled?: boolean };

export type SheetEvent =
  | { type: "loaded"; input: SheetInput }
  | { type: "typed"; message: string }
  /** The stored draft was marked as sent, or this mark was removed. */
  | { type: "noted"; sent?: UnconfirmedEntry }
  /** The text was sent, or the learner has cancelled an edit. */
  | { type: "ended" }
  | { type: "chooserOpened" }
  /** `source` is undefined if the learner closed the file chooser without a choice. */
  | { type: "chooserClosed"; source?: FileChooseTypes }
  | { type: "uploadCalled"; id: number }
  | { type: "upload"; id: number; report: UploadReport }
  /** Opens or closes the dialog that shows the upload's progress. */
  | { type: "statusShown"; isOpen: boolean }
  | { type: "removeAsked"; isOpen: boolean }
  | { type: "removed" };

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
    return {
      ...ended,
      fileUploadState: states.FAILED,
      isUploadFileSizeExceeded: Boolean(report.isTooLarge),
      isUploadCancelled: Boolean(report.isCancelled),
    };
  return {
    ...ended,
    fileUploadState: states.UPLOADED,
    attachmentUrl: report.url,
    openFileAttachmentModal: false,
  };
}

/** The draft to restore after an existing text was edited. A file that is still uploading is dropped. */
const toDraft = (state: SheetState): SheetState | null => {
  if (isEditing(state)) return state.draft;
  const kept = isUploading(state) ? { ...state, ...noAttachment } : state;
  return kept.message.trim() || kept.attachmentUrl ? kept : null;
};

const load = (state: SheetState, { type, attachmentUrl, data, message }: SheetInput): SheetState => ({
  ...emptySheet(state.ownType),
  askType: type,
  attachmentUrl: attachmentUrl || null,
  data: data ?? null,
  message: message ?? "",
  draft: type === state.ownType ? null : toDraft(state),
});

/**
 * If the learner deletes the whole text of an edited question, reply or note, the edit ends, and the next
 * typed text becomes a new one. An attachment is only kept if it was uploaded during the edit.
 */
const typeInto = (state: SheetState, message: string): SheetState => {
  if (message || !isEditing(state)) return { ...state, message, sent: undefined };
  const attachmentUrl = state.fileUploadState === states.UPLOADED ? state.attachmentUrl : null;
  return { ...state, message, askType: state.ownType, data: null, attachmentUrl };
};

export function sheetReducer(state: SheetState, event: SheetEvent): SheetState {
  switch (event.type) {
    case "loaded":
      return load(state, event.input);
    case "typed":
      return typeInto(state, event.message);
    case "noted":
      return { ...state, sent: event.sent };
    case "ended":
      return state.draft ?? emptySheet(state.ownType);
    case "chooserOpened":
      return { ...state, showFileChooser: true, fileChooseMode: null, openFileAttachmentModal: false };
    case "chooserClosed":
      return { ...state, showFileChooser: false, fileChooseMode: event.source ?? null };
    case "uploadCalled":
      return { ...state, uploadId: event.id, fileChooseMode: null };
    case "upload":
      return event.id === state.uploadId ? follow(state, event.report) : state;
    case "statusShown":
      return { ...state, openFileAttachmentModal: event.isOpen };
    case "removeAsked":
      return { ...state, openRemoveAttachmentModal: event.isOpen };
    case "removed":
      return { ...state, ...noAttachment };
  }
}
