/*
 * Registers the notebook part of the store, which holds the learner's notes and bookmarks in
 * separate lists by lesson and by course. A request action passes `run` or `send` the message that
 * starts it and functions that build the success and failure messages, and the reducer turns these
 * messages into state. Two selectors at the end watch the screen and the ids, and describe the
 * first load of a list that is still idle. Saving and deleting also show a toast, and every write
 * returns the refusal, if there is one, to its caller.
 */
import { deleteOnce, type Failed, run, send } from "@/core/app-state";
import { type FetchStatus, fetchStatus, navigatorScreens } from "@/core/constants";
import { type FlatListLoadType, flatListLoadType } from "@/core/enums";
import { showToast } from "@/core/services";
import type { SentNote } from "@/core/storage";
import { type Bundle, createSelector, type Sent } from "@/core/store";
import { I18n } from "@/i18n";
import type { NewNoteBook, NoteBookData } from "../models";
import { noteBookActions as actions, NOTES_URL } from "../notebook/constants";
import { favourites } from "../notebook/favourites";
import type { EntryAnswer, ListAnswer, NoteBooksDetails } from "../notebook/lists";
import { questions } from "../notebook/questions";
import { type NotesAndBookmarks, reducer } from "../notebook/reducer";
import { sendNote } from "../notebook/sendNote";

/**
 * `data` is sent unchanged as the body of the PATCH request, while `notesId` appears only in its
 * path. A field added to `data` therefore reaches the server.
 */
interface NoteChange {
  data: { notes: string; tag: string };
  notesId: number;
}

/** Id with which the caller recognizes the result of its own request in the state. */
type Named = { lastRequestId?: number };

declare global {
  interface StoreStates {
    notesAndBookmark: NotesAndBookmarks;
  }
  interface StoreSelectors {
    selectNotesDataRaw: NotesAndBookmarks;
    /**
     * The lesson named in the notebook state, or else the current lesson, or 0 if there is
     * neither. With 0 in the state and current lesson 31, this is 31.
     */
    selectCurrentBookMarkLessonId: number;
    /**
     * Null as long as the state has no list for this lesson.
     */
    selectCurrentLessonNoteBookData: NoteBooksDetails | null;
    /** Notes and bookmarks of the current lesson. */
    selectCurrentLessonBookMarks: NoteBookData[];
    /**
     * Looked up under the course named in the notebook state, or else under the current course.
     * Null if the state has no list for that course.
     */
    selectCurrentCourseNoteBookData: NoteBooksDetails | null;
    selectLastBookmarkModifiedTime: number | undefined;
    /** Changes whenever the player should jump to a bookmark. */
    selectCurrentBookMarkIdTs: number;
    /**
     * This id and the bundle id below come from the notebook state without a fallback. Callers
     * that get 0 have to turn to the current course or bundle themselves.
     */
    selectCurrentBookmarkCourseId: number;
    selectCurrentBookmarkBundleId: number;
    /**
     * Request id that the caller passed to the latest action that changed a note, and the status of this change. The
     * status is undefined before the first change.
     */
    selectNoteBookLastRequestId: number;
    selectNoteBookLastRequestStatus: FetchStatus | undefined;
  }
  interface StoreActions {
    doFetchLessonLevelNotes(lessonId: number): Promise<void>;
    doFetchCourseLevelNotes(
      courseId: number,
      bundleId: number,
      typeOfRequest: FlatListLoadType,
      page: number,
    ): Promise<void>;
    /**
     * `entry` is the learner's note or bookmark. If the response is lost, `note` remembers the sent entry, so
     * that a retry creates no duplicate.
     */
    doAddNoteBook(entry: NewNoteBook, requestId?: number, note?: SentNote): Sent;
    doEditNoteBook(change: NoteChange, requestId?: number): Sent;
    doDeleteNotes(noteBookId: number, requestId?: number): Sent;
  }
  interface StoreMessages {
    [actions.LESSON_NOTES_FETCH]: { lessonId: number };
    [actions.LESSON_NOTES_FETCH_SUCCESS]: { lessonId: number; response: ListAnswer };
    [actions.LESSON_NOTES_FETCH_FAILED]: { lessonId: number } & Failed;
    [actions.COURSES_NOTES_FETCH]: { courseId: number; typeOfRequest: FlatListLoadType };
    [actions.COURSES_NOTES_FETCH_SUCCESS]: {
      courseId: number;
      response: ListAnswer;
      typeOfRequest: FlatListLoadType;
    };
    [actions.COURSES_NOTES_FETCH_FAILED]: { courseId: number } & Failed;
    [actions.ADD_NOTEBOOK]: Named & { payload: NewNoteBook };
    [actions.ADD_NOTEBOOK_SUCCESS]: Named & { payload: NewNoteBook; response: EntryAnswer };
    [actions.ADD_NOTEBOOK_FAILED]: { payload: NewNoteBook } & Failed;
    [actions.EDIT_NOTEBOOK]: Named & { payload: NoteChange };
    [actions.EDIT_NOTEBOOK_SUCCESS]: { response: EntryAnswer; data: NoteChange["data"] };
    [actions.EDIT_NOTEBOOK_FAILED]: Failed;
    [actions.DELETE_NOTES]: Named & { notesId: number };
    [actions.DELETE_NOTES_SUCCESS]: { notesId: number; response: EntryAnswer | null };
    [actions.DELETE_NOTES_FAILED]: Failed;
  }
}

/**
 * One shared array, so that `selectCurrentLessonBookMarks` returns the same reference whenever
 * there is no list. A new array each time would look like a change to anything that compares by
 * identity. Nothing may modify it.
 */
const noEntries: NoteBookData[] = [];
const { NOTES, COURSE_DETAILS_SECTIONS, LESSON_PLAYER, NEWSFEED_EMBED_PLAYER } = navigatorScreens;
const isOneOf = (screens: string[], screen: string | null) => screens.includes(screen ?? "");
/**
 * A list that doesn't exist yet counts as idle, which lets the first load start. A list that is
 * loading, loaded or failed is not idle, so the selectors below don't request it again.
 */
const isIdle = (list: NoteBooksDetails | null) => !list || list.fetchStatus === fetchStatus.IDLE;

const reads: Pick<Bundle, "doFetchLessonLevelNotes" | "doFetchCourseLevelNotes"> = {
  doFetchLessonLevelNotes: (lessonId) => (context) =>
    run<ListAnswer>(context, {
      start: { type: actions.LESSON_NOTES_FETCH, lessonId },
      key: lessonId,
      place: lessonId,
      isFollowed: true,
      isRepeatedOnline: true,
      // This is a function, so nothing is sent until `run` calls it.
      request: () => context.httpApi.get(NOTES_URL, { lesson_id: lessonId }),
      // The lesson id travels with the response because the learner may have moved to another
      // lesson in the meantime. The lists are kept by lesson id, so the entries must be filed
      // under the lesson that was asked for, not the current one.
      succeed: (response) => ({ type: actions.LESSON_NOTES_FETCH_SUCCESS, response, lessonId }),
      fail: (error) => ({ type: actions.LESSON_NOTES_FETCH_FAILED, error, lessonId }),
    }),
  // A first load or a refresh sets `isFollowed`, a further page sets `isFurther` instead. The key
  // contains the page: pages 1 and 2 of course 12 have different keys but share the place 12.
  doFetchCourseLevelNotes: (courseId, bundleId, typeOfRequest, page) => (context) =>
    run<ListAnswer>(context, {
      start: { type: actions.COURSES_NOTES_FETCH, courseId, typeOfRequest },
      key: [courseId, bundleId, page],
      place: courseId,
      isFollowed: typeOfRequest !== flatListLoadType.LOAD_MORE,
      isFurther: typeOfRequest === flatListLoadType.LOAD_MORE,
      isRepeatedOnline: true,
      // With a bundle id of 0 the spread adds nothing, so the query has no `bundle_id` at all
      // instead of a zero.
      request: () =>
        context.httpApi.get(NOTES_URL, {
          course_id: courseId,
          is_enrolment_required: true,
          page,
          ...(bundleId && { bundle_id: bundleId }),
        }),
      succeed: (response) => ({
        type: actions.COURSES_NOTES_FETCH_SUCCESS,
        response,
        courseId,
        typeOfRequest,
      }),
      fail: (error) => ({ type: actions.COURSES_NOTES_FETCH_FAILED, error, courseId }),
    }),
};

const writes: Pick<Bundle, "doAddNoteBook" | "doEditNoteBook" | "doDeleteNotes"> = {
  // The toast has to wait for `send`, because only its result tells whether the entry was saved: a
  // refusal means failure, and an empty result means success. The refusal is still returned, so
  // the caller can react to it as well.
  doAddNoteBook: (payload, lastRequestId, note) => async (context) => {
    const refusal = await send<EntryAnswer>(context, {
      start: { type: actions.ADD_NOTEBOOK, payload, lastRequestId },
      // `sendNote` gets the remembered `note` along with the entry. Posting the payload directly
      // would lose the protection against duplicates on a retry.
      request: () => sendNote(context, payload, note),
      succeed: (response) => ({ type: actions.ADD_NOTEBOOK_SUCCESS, payload, response, lastRequestId }),
      fail: (error) => ({ type: actions.ADD_NOTEBOOK_FAILED, payload, error }),
    });
    // `||` also replaces an empty message, so a refusal without text still produces a readable
    // toast.
    showToast(refusal ? refusal.message || "Failed to add bookmark" : "Bookmark added successfully");
    return refusal;
  },
  // Unlike adding and deleting, an edit shows no toast. The caller learns the outcome from the
  // returned refusal or from the status of the last request.
  doEditNoteBook: (payload, lastRequestId) => (context) =>
    send<EntryAnswer>(context, {
      start: { type: actions.EDIT_NOTEBOOK, payload, lastRequestId },
      request: () => context.httpApi.patch(`${NOTES_URL}/${payload.notesId}`, payload.data),
      // The sent text and tag accompany the response, so the reducer has both what the learner
      // typed and what the server answered.
      succeed: (response) => ({ type: actions.EDIT_NOTEBOOK_SUCCESS, response, data: payload.data }),
      fail: (error) => ({ type: actions.EDIT_NOTEBOOK_FAILED, error }),
    }),
  doDeleteNotes: (notesId, lastRequestId) => async (context) => {
    const refusal = await send<EntryAnswer | null>(context, {
      start: { type: actions.DELETE_NOTES, notesId, lastRequestId },
      // The DELETE request is already under way when `deleteOnce` receives its promise, together
      // with the id of the entry that it concerns.
      request: () => deleteOnce(notesId, context.httpApi.delete(`${NOTES_URL}/${notesId}`)),
      // The response may be null, so the message names the deleted entry itself.
      succeed: (response) => ({ type: actions.DELETE_NOTES_SUCCESS, notesId, response }),
      fail: (error) => ({ type: actions.DELETE_NOTES_FAILED, error }),
    });
    showToast(refusal ? refusal.message || I18n.t("common:errorHead.unexpectedError") : "Bookmark Deleted");
    return refusal;
  },
};

export const notesAndBookmark = (): Bundle => ({
  name: "notesAndBookmark",
  getReducer: () => reducer,
  learnerState: "all",
  selectNotesDataRaw: (state) => state.notesAndBookmark,
  selectLastBookmarkModifiedTime: (state) => state.notesAndBookmark.lastBookmarkModifiedTime,
  selectCurrentBookMarkIdTs: (state) => state.notesAndBookmark.currentBookMarkIdTs,
  selectCurrentBookmarkCourseId: (state) => state.notesAndBookmark.courseId,
  selectCurrentBookmarkBundleId: (state) => state.notesAndBookmark.bundleId,
  selectNoteBookLastRequestId: (state) => state.notesAndBookmark.noteBookLastRequestId,
  selectNoteBookLastRequestStatus: (state) => state.notesAndBookmark.noteBookLastRequestStatus,
  selectCurrentBookMarkLessonId: createSelector(
    "selectNotesDataRaw",
    "selectCurrentLessonId",
    ({ currentBookMarkLessonId }, current) => currentBookMarkLessonId || current || 0,
  ),
  selectCurrentLessonNoteBookData: createSelector(
    "selectNotesDataRaw",
    "selectCurrentBookMarkLessonId",
    ({ lessonLevelData }, lessonId) => lessonLevelData[lessonId] ?? null,
  ),
  selectCurrentLessonBookMarks: createSelector(
    "selectCurrentLessonNoteBookData",
    (list) => list?.noteBooks ?? noEntries,
  ),
  selectCurrentCourseNoteBookData: createSelector(
    "selectNotesDataRaw",
    "selectCurrentBookmarkCourseId",
    "selectCurrentCourseId",
    ({ courseLevelData }, named, current) => courseLevelData[named || current] ?? null,
  ),
  ...reads,
  ...writes,
  ...favourites,
  ...questions,

  reactShouldFetchLessonLevelNotes: createSelector(
    "selectCurrentCourseDetails",
    "selectCurrentBookMarkLessonId",
    "selectNavigationCurrentScreen",
    "selectSharedIsUserLoggedIn",
    "selectCurrentLessonNoteBookData",
    (course, lessonId, screen, isSignedIn, list) => {
      // Missing course details don't block the request. Only a loaded course with notes turned off
      // does.
      const isOff = course && !course.isNotesEnabled;
      const isShown = isOneOf([LESSON_PLAYER, NEWSFEED_EMBED_PLAYER], screen);
      // Without a lesson the id is 0, which ends the check here. The idle check keeps the selector
      // from describing the same request again once the list has left that state.
      return lessonId && isSignedIn && isShown && !isOff && isIdle(list)
        ? { actionCreator: "doFetchLessonLevelNotes", args: [lessonId] }
        : undefined;
    },
  ),
  reactShouldFetchCourseLevelNotes: createSelector(
    "selectCurrentBookmarkCourseId",
    "selectCurrentBookmarkBundleId",
    "selectCurrentCourseId",
    "selectCurrentBundleId",
    "selectNavigationCurrentScreen",
    "selectCurrentCourseNoteBookData",
    "selectOwnership",
    (named, namedBundle, current, currentBundle, screen, list, ownership) => {
      // A course named in the notebook state wins. With 9 named and 12 current, the request is for
      // course 9 and doesn't wait for the ownership, which is only awaited for the current course.
      const courseId = named || current;
      // The request names the bundle through which the learner owns the course, so it waits until the
      // ownership is known.
      if (courseId === current && ownership === "awaited") return undefined;
      // Both screens share the list, so moving from one to the other doesn't load it again. The
      // bundle follows the same rule as the course: the named one first, then the current one.
      return courseId && isOneOf([NOTES, COURSE_DETAILS_SECTIONS], screen) && isIdle(list)
        ? {
            actionCreator: "doFetchCourseLevelNotes",
            args: [courseId, namedBundle || currentBundle, flatListLoadType.FIRST_LOAD, 1],
          }
        : undefined;
    },
  ),
});
