export { DiscussionAndNoteBookInput } from "./DiscussionAndNoteBookInput";
export type { InputSheetHandle, InputSheetProps } from "./models";
export { UploadStatusComponent } from "./upload-status/UploadStatusComponent";
