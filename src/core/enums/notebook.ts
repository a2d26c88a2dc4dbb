import type { ValueOf } from "./table";

/** Type of a notebook entry (`note_type`). */
export const noteBookType = Object.freeze({
  NOTES: 0,
  BOOKMARK: 1,
} as const);

/** What a notebook entry points to (`product_type`). */
export const BookmarkProductType = Object.freeze({
  LESSON: 0,
  QUESTION: 1,
  ARTICLES: 2,
} as const);
export type BookmarkProductType = ValueOf<typeof BookmarkProductType>;

export const NotesAndBookmarksTypes = Object.freeze({
  IDLE: 0,
  ADD_NOTES: 1,
  DELETE_NOTES: 2,
  EDIT_NOTES: 3,
} as const);
export type NotesAndBookmarksTypes = ValueOf<typeof NotesAndBookmarksTypes>;
