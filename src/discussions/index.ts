export { discussionBundle } from "./bundles/discussionBundle";
export { notesAndBookmark } from "./bundles/notesAndBookmarkBundle";
export type * from "./models";
