/*
 * Holds the learner's notes, bookmarks and favourites, and computes the next state from an action.
 * Entries are kept in separate lists by lesson, course and test, so adding or deleting one has to
 * update all three kinds. The table of changes maps an action type to a function that returns just
 * the changed fields, and the reducer merges these into the state. Navigation also passes through
 * here: it decides which course and lesson the notes belong to and marks a course list for a
 * refetch.
 */
import type { Failed } from "@/core/app-state";
import { type FetchStatus, fetchStatus, navigatorScreens, notifications } from "@/core/constants";
import { type FlatListLoadType, flatListLoadType } from "@/core/enums";
import { type Action, type Changes, changeBy } from "@/core/store";
import { entriesOf } from "@/core/utils";
import { coursesActions } from "@/courses";
import type { NavigationChange, SomeParams } from "@/navigation";
import { noteBookActions as actions } from "./constants";
import { enterFavourites, type Favourites, favouriteChanges, noFavourites } from "./favourites";
import {
  addEntry,
  changeList,
  emptyList,
  type NoteLists,
  removeEntry,
  replaceEntry,
  setPage,
  toEntry,
} from "./lists";
import { type QuizNoteBookData, toQuestion } from "./questions";

export interface NotesAndBookmarks extends Favourites {
  lessonLevelData: NoteLists;
  courseLevelData: NoteLists;
  /** Bookmarked questions by test id. */
  quizLevelData: NoteLists<QuizNoteBookData>;
  /** 0 stands for the current lesson. */
  currentBookMarkLessonId: number;
  /**
   * Set by successful writes, by a loaded lesson list and by a change of lesson, but not when a
   * course list is loaded.
   */
  lastBookmarkModifiedTime?: number;
  currentBookMarkIdTs: number;
  /** Id of the course whose notes page is open, or 0 if no notes page is open. */
  courseId: number;
  bundleId: number;
  /**
   * Id of the write that was started last, or 0 if it had none. Its outcome changes only the
   * status, so both together tell how that write ended.
   */
  noteBookLastRequestId: number;
  noteBookLastRequestStatus?: FetchStatus;
}

export const initial: NotesAndBookmarks = Object.freeze({
  lessonLevelData: {},
  courseLevelData: {},
  quizLevelData: {},
  currentBookMarkLessonId: 0,
  currentBookMarkIdTs: 0,
  courseId: 0,
  bundleId: 0,
  ...noFavourites,
  noteBookLastRequestId: 0,
});

/**
 * quizLevelData is optional because an edit doesn't touch it: the lists by test hold only ids, not
 * the text of an entry.
 */
type Lists = Pick<NotesAndBookmarks, "lessonLevelData" | "courseLevelData"> &
  Partial<Pick<NotesAndBookmarks, "quizLevelData">>;
/**
 * Returns only the fields that change. An empty object means no change.
 */
type Reduce<Told> = (state: NotesAndBookmarks, told: Told) => Partial<NotesAndBookmarks>;

/**
 * This helper and the two after it lift a change of one group of lists to a change of the state,
 * so the table below can deal with the lists alone.
 */
const lesson =
  <Told>(change: (lists: NoteLists, told: Told) => NoteLists): Reduce<Told> =>
  (state, told) => ({ lessonLevelData: change(state.lessonLevelData, told) });
const course =
  <Told>(change: (lists: NoteLists, told: Told) => NoteLists): Reduce<Told> =>
  (state, told) => ({ courseLevelData: change(state.courseLevelData, told) });

const test =
  <Told>(change: (lists: NotesAndBookmarks["quizLevelData"], told: Told) => typeof lists): Reduce<Told> =>
  (state, told) => ({ quizLevelData: change(state.quizLevelData, told) });

const inProgress = (loadingType: FlatListLoadType = flatListLoadType.FIRST_LOAD) => ({
  fetchStatus: fetchStatus.IN_PROGRESS,
  loadingType: loadingType || flatListLoadType.FIRST_LOAD,
});
/**
 * Marks the course's list as loading. If an unanswered first request is repeated, the entries that the screen already
 * shows stay visible, because the learner may be editing one of them.
 */
const startCourseFetch: Reduce<Action<typeof actions.COURSES_NOTES_FETCH>> = (state, told) => {
  const { courseId, typeOfRequest } = told;
  const { fetchStatus: status, noteBooks } = state.courseLevelData[courseId] ?? emptyList;
  const isFirst = typeOfRequest === flatListLoadType.FIRST_LOAD;
  // IDLE means that enterNotes asked for a reload, so that request has to show as loading. After a
  // failure with three entries in the list, a further first request counts as repeated: the status
  // becomes SUCCESS and the entries stay.
  const isRepeated = isFirst && status !== fetchStatus.IDLE && noteBooks.length > 0;
  const change = isRepeated ? { fetchStatus: fetchStatus.SUCCESS } : inProgress(typeOfRequest);
  return { courseLevelData: changeList(state.courseLevelData, courseId, change) };
};
const failed = ({ error }: Failed) => ({
  fetchStatus: fetchStatus.FAILED,
  loadingType: flatListLoadType.NO_LOAD,
  error,
});

/**
 * Adding, editing and deleting share one status, so a new write overwrites the outcome of the
 * previous one.
 */
const startWrite: Reduce<{ lastRequestId?: number }> = (_state, { lastRequestId = 0 }) => ({
  noteBookLastRequestStatus: fetchStatus.IN_PROGRESS,
  noteBookLastRequestId: lastRequestId,
});
const failWrite: Reduce<unknown> = () => ({ noteBookLastRequestStatus: fetchStatus.FAILED });
/**
 * Ends a write: takes over the changed lists, and sets the status and the time of change together.
 */
const written = (lists: Lists): Partial<NotesAndBookmarks> => ({
  ...lists,
  noteBookLastRequestStatus: fetchStatus.SUCCESS,
  lastBookmarkModifiedTime: Date.now(),
});

/** Marks the notes of the course for a refetch whenever the notes page is opened or left. */
const enterNotes: Reduce<NavigationChange> = (state, { currentScreen, prevScreen, params }) => {
  // Other moves between screens leave the ids and the lists as they are.
  if (![currentScreen, prevScreen].includes(navigatorScreens.NOTES)) return {};
  // On all pages except the notes page, the ids are 0, which stands for the current course and lesson. The route
  // parameters of the player aren't used, because they may contain a lesson that is no longer the current one.
  const isEntered = currentScreen === navigatorScreens.NOTES;
  // Route parameters may be text or absent: "5" gives 5, while a missing one parses to NaN and
  // becomes 0.
  const idOf = (name: keyof SomeParams) => (isEntered && Number.parseInt(String(params[name]), 10)) || 0;
  const courseId = idOf("courseId");
  const again = { fetchStatus: fetchStatus.IDLE, loadingType: flatListLoadType.FIRST_LOAD };
  // On leaving, courseId is already 0, so the list to mark is found through the id still held in
  // the old state. Only status and loading type are changed.
  return {
    courseId,
    bundleId: idOf("bundleId"),
    currentBookMarkLessonId: idOf("lessonId"),
    courseLevelData: changeList(state.courseLevelData, courseId || state.courseId, again),
  };
};

const changes: Changes<NotesAndBookmarks, Partial<NotesAndBookmarks>> = {
  [actions.LESSON_NOTES_FETCH]: lesson((lists, { lessonId }) => changeList(lists, lessonId, inProgress())),
  // Unlike the course list, this passes no request type, because lessons aren't loaded page by
  // page here.
  [actions.LESSON_NOTES_FETCH_SUCCESS]: (state, { lessonId, response }) => ({
    lessonLevelData: setPage(state.lessonLevelData, lessonId, response),
    lastBookmarkModifiedTime: Date.now(),
  }),
  [actions.LESSON_NOTES_FETCH_FAILED]: lesson((lists, action) =>
    changeList(lists, action.lessonId, failed(action)),
  ),
  [actions.COURSES_NOTES_FETCH]: startCourseFetch,
  [actions.COURSES_NOTES_FETCH_SUCCESS]: course((lists, { courseId, response, typeOfRequest }) =>
    setPage(lists, courseId, response, typeOfRequest),
  ),
  [actions.COURSES_NOTES_FETCH_FAILED]: course((lists, action) =>
    changeList(lists, action.courseId, failed(action)),
  ),
  [actions.QUIZ_NOTES_FETCH]: test((lists, { testId }) => changeList(lists, testId, inProgress())),
  [actions.QUIZ_NOTES_FETCH_SUCCESS]: test((lists, { testId, response }) =>
    changeList(lists, testId, {
      noteBooks: entriesOf(response.records).map(toQuestion),
      fetchStatus: fetchStatus.SUCCESS,
      loadingType: flatListLoadType.NO_LOAD,
      lastFetchTime: Date.now(),
    }),
  ),
  [actions.QUIZ_NOTES_FETCH_FAILED]: test((lists, action) =>
    changeList(lists, action.testId, failed(action)),
  ),
  [actions.ADD_NOTEBOOK]: startWrite,
  [actions.EDIT_NOTEBOOK]: startWrite,
  [actions.DELETE_NOTES]: startWrite,
  [actions.ADD_NOTEBOOK_FAILED]: failWrite,
  [actions.EDIT_NOTEBOOK_FAILED]: failWrite,
  [actions.DELETE_NOTES_FAILED]: failWrite,
  [actions.ADD_NOTEBOOK_SUCCESS]: (state, { response, payload }) => {
    const entry = toEntry(response);
    // The lesson id of the response wins over the one that was sent, which serves as fallback. The
    // ids of course and test come from the payload.
    return written({
      lessonLevelData: addEntry(state.lessonLevelData, response.lesson_id ?? payload.lesson_id, entry),
      courseLevelData: addEntry(state.courseLevelData, payload.course_id, entry),
      quizLevelData: addEntry(state.quizLevelData, payload.quiz_id, toQuestion(response)),
    });
  },
  [actions.EDIT_NOTEBOOK_SUCCESS]: (state, { response }) => {
    const entry = toEntry(response);
    // Both ids come from the response, because an edit is filed where the server says the entry
    // belongs.
    return written({
      lessonLevelData: replaceEntry(state.lessonLevelData, response.lesson_id, entry),
      courseLevelData: replaceEntry(state.courseLevelData, response.course_id, entry),
    });
  },
  // Only the entry id is known here, not its lesson, course or test, so it is passed to all three
  // groups of lists. The response isn't read and may be empty.
  [actions.DELETE_NOTES_SUCCESS]: (state, { notesId }) =>
    written({
      lessonLevelData: removeEntry(state.lessonLevelData, notesId),
      courseLevelData: removeEntry(state.courseLevelData, notesId),
      quizLevelData: removeEntry(state.quizLevelData, notesId),
    }),
  [coursesActions.LESSON_CHANGED]: (_state, { currentBookMarkIdTs }) => ({
    // 0 stands for the current lesson, so this id doesn't have to be updated when the learner opens another lesson or
    // course.
    currentBookMarkLessonId: 0,
    lastBookmarkModifiedTime: Date.now(),
    currentBookMarkIdTs: currentBookMarkIdTs || 0,
  }),
  // Both parts get the same navigation message. The fields of the favourites are spread last and
  // would win if both set the same one.
  [notifications.NAVIGATION_CHANGED]: (state, action) => ({
    ...enterNotes(state, action),
    ...enterFavourites(action.currentScreen),
  }),
  ...favouriteChanges,
  // Returns the full initial state as the change, and the reducer spreads it over the old one.
  // Optional fields that initial doesn't name, such as lastBookmarkModifiedTime, therefore keep
  // their value.
  [notifications.CLEAR_CACHE]: () => initial,
  // A newer product list can arrive at any time, also while the learner is editing a note.
  [notifications.DATA_EXPIRED]: (_state, { isNewer }) => (isNewer ? {} : initial),
};

export function reducer(state: NotesAndBookmarks = initial, action: Action): NotesAndBookmarks {
  const change = changeBy(changes, state, action);
  // Returns the same object if nothing changed, so selectors that compare by reference don't
  // compute again after unrelated actions.
  return change && Object.keys(change).length ? { ...state, ...change } : state;
}
