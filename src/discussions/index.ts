export { discussionBundle } from "./bundles/discussionBundle";
export { notesAndBookmark } from "./bundles/notesAndBookmarkBundle";
export type * from "./models";
export { NoteBookList, type NoteBookListProps } from "./notebook/NoteBookList";
export { bookmarkLinkOf, type LessonPosition } from "./notebook/position";
