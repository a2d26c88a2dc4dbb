export { DiscussionAndNoteBookInput } from "./DiscussionAndNoteBookInput";
export type { EditedItem, InputSheetHandle, InputSheetProps } from "./models";
export { UploadStatusComponent } from "./upload-status/UploadStatusComponent";
