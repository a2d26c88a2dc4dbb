import type { Sent } from "@/core/storage";
import { type FileChooseTypes, attachmentUploadingState as states } from "@/ui-mobile/enums";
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
  /** The sender has changed the note with the stored draft. */
  | { type: "noted"; sent?: Sent }
  /** The item was sent, or its edit was given up. */
  | { type: "ended" }
  | { type: "chooserOpened" }
  /** Without a source the learner closed the chooser. */
  | { type: "chooserClosed"; source?: FileChooseTypes }
  | { type: "uploadCalled"; id: number }
  | { type: "upload"; id: number; report: UploadReport }
  /** The view that follows the upload. */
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

/** What is kept of the sheet while an old entry is edited. An upload that still runs is given up. */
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

/** An edit without a word left is none any more: what is written next is new, with no file but its own. */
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
