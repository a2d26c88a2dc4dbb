import { lazy } from "react";

export type { DiscussionListProps } from "./board/DiscussionList";
export { discussionBundle } from "./bundles/discussionBundle";
export { notesAndBookmark } from "./bundles/notesAndBookmarkBundle";
export type * from "./models";
export type { NoteBookListProps } from "./notebook/NoteBookList";
export { bookmarkLinkOf, type LessonPosition } from "./notebook/position";

/** Lists load when they are first shown: the app starts with the bundles of this room. */
export const NoteBookList = lazy(() => import("./notebook/NoteBookList"));
export const DiscussionList = lazy(() => import("./board/DiscussionList"));
