export { DiscussionAndNoteBookInput } from "./DiscussionAndNoteBookInput";
export type { InputSheetHandle, InputSheetProps, SheetInput } from "./models";
export type { UploadStatusProps } from "./upload-status/models";
export { UploadStatusComponent } from "./upload-status/UploadStatusComponent";
