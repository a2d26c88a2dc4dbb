import type { FetchStatus } from "@/core/constants";
import { type Bundle, refuse, type Sent, stateBundle, takeNothing } from "@/core/store";
import type { FavouriteData, NewNoteBook, NoteBookData } from "../models";

interface NotesAndBookmarks {
  favouriteData: FavouriteData;
  lastBookmarkModifiedTime?: number;
  currentBookMarkIdTs: number;
  noteBookLastRequestId: number;
  noteBookLastRequestStatus?: FetchStatus;
}

declare global {
  interface StoreStates {
    notesAndBookmark: NotesAndBookmarks;
  }
  interface StoreSelectors {
    /** Notes and bookmarks of the lesson in view. */
    selectCurrentLessonBookMarks: NoteBookData[];
    selectLastBookmarkModifiedTime: number | undefined;
    /** Changes each time that the player is to go to a bookmark. */
    selectCurrentBookMarkIdTs: number;
    /** What the caller named its last change, and how far that is; undefined before the first. */
    selectNoteBookLastRequestId: number;
    selectNoteBookLastRequestStatus: FetchStatus | undefined;
    selectFavouriteData: FavouriteData;
  }
  interface StoreActions {
    doAddNoteBook(entry: NewNoteBook, requestId?: number): Sent;
    doDeleteNotes(noteBookId: number, requestId?: number): Sent;
    /** Both answer whether the server took the change. */
    doAddFavoritesCourse(courseId: number): Promise<boolean>;
    doDeleteFavouritesCourse(favouriteId: number, courseId: number): Promise<boolean>;
  }
}

const initial: NotesAndBookmarks = {
  favouriteData: { favouriteIdList: {}, favouriteIds: [], summary: {} },
  currentBookMarkIdTs: 0,
  noteBookLastRequestId: 0,
};
const noEntries: NoteBookData[] = [];

/** The learner's notes and bookmarks. */
export const notesAndBookmark = (): Bundle => ({
  ...stateBundle("notesAndBookmark", initial),
  selectCurrentLessonBookMarks: () => noEntries,
  selectLastBookmarkModifiedTime: (state) => state.notesAndBookmark.lastBookmarkModifiedTime,
  selectCurrentBookMarkIdTs: (state) => state.notesAndBookmark.currentBookMarkIdTs,
  selectNoteBookLastRequestId: (state) => state.notesAndBookmark.noteBookLastRequestId,
  selectNoteBookLastRequestStatus: (state) => state.notesAndBookmark.noteBookLastRequestStatus,
  selectFavouriteData: (state) => state.notesAndBookmark.favouriteData,
  doAddNoteBook: refuse,
  doDeleteNotes: refuse,
  doAddFavoritesCourse: takeNothing,
  doDeleteFavouritesCourse: takeNothing,
});
