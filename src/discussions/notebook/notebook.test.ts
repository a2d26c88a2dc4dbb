/*
 * Checks how notes, bookmarks and favourites are kept in the state, and when they are fetched. The
 * plain cases fold a series of actions through the reducer and compare the ids in the resulting
 * lists. The others build a store with openCourses, set facts such as the current screen, dispatch
 * a navigation message, wait with settle() for the requests that follow, and then inspect the
 * requests and the lists. Steps across several screens have to settle one by one, because a later
 * step could otherwise meet a request that is still pending.
 */
import { fetchStatus, network_actions, notifications } from "@/core/constants";
import { navigated } from "@/core/constants/testing/told";
import { type FlatListLoadType, flatListLoadType, LESSON_PLAYER_QUIZ_STATE, QUIZ_MODE } from "@/core/enums";
import { networkBundle } from "@/core/network";
import type { Action, Bundle } from "@/core/store";
import { openCourses, settle } from "@/courses/testing/openCourses";
import { notesAndBookmark } from "../bundles/notesAndBookmarkBundle";
import { noteBookActions as actions } from "./constants";
import type { EntryAnswer } from "./lists";
import { getSlideData } from "./position";
import { checkIsBookMarked } from "./questions";
import { initial, reducer } from "./reducer";

// Slides count from 0 in the link and from 1 in the result, so "2:125:lecture.mp4" gives slide 3.
// An empty name becomes null, and a missing or unreadable number counts as 0. The "pdf" in a
// lesson's path must not turn the link into one to a document, so that row keeps its 30 seconds,
// while "notes.epdf" loses its 40.
test.each([
  ["2:125:lecture.mp4", 3, 125, "lecture.mp4"],
  ["1:47.5:intro.mp4", 2, 47.5, "intro.mp4"],
  ["/learn/pdf-basics/12/345?link:0:30:", 1, 30, null],
  ["/learn/algebra/12/345", 1, 0, null],
  ["0:40:notes.epdf", 1, 0, "notes.epdf"],
  ["3:abc:k1", 4, 0, "k1"],
])("parses %s as slide %d, second %d", (link, slideNumber, timeStamp, slideName) => {
  expect(getSlideData(link)).toEqual({ slideNumber, timeStamp, slideName });
});

const entry = (id: number): EntryAnswer => ({
  id,
  lesson_id: 7,
  course_id: 5,
  note_type: 1,
  product_type: 0,
  created_at: "2026-01-01",
});
const apply = (...all: Action[]) => all.reduce(reducer, initial);
/**
 * Undefined means that the state holds no list for this id, which differs from a list without
 * entries.
 */
const idsOf = (lists: (typeof initial)["lessonLevelData"], id: number) =>
  lists[id]?.noteBooks.map(({ noteBookId }) => noteBookId);

/** Stub for the test player's store bundle. `testId` is the test that the learner has open. */
const testInView = (testId: number): Bundle => ({
  name: "testplayer",
  getReducer: () => () => ({}),
  // With test id 0, no bookmarked questions are requested, so cases that count requests or aren't
  // about tests pass 0.
  selectTestId: () => testId,
  selectTestMode: () => QUIZ_MODE.SOLUTION_MODE,
  selectCurrentLessonPlayerQuizState: () => LESSON_PLAYER_QUIZ_STATE.IDLE,
});

const fetched = { type: actions.LESSON_NOTES_FETCH_SUCCESS, lessonId: 7, response: { records: [entry(1)] } };
/**
 * The payload is what was sent and the response is what came back. The reducer needs both: it
 * prefers the lesson id of the response, but takes the course id from the payload.
 */
const added = {
  type: actions.ADD_NOTEBOOK_SUCCESS,
  payload: { lesson_id: 7, course_id: 5, note_type: 1, product_type: 0 },
  response: entry(2),
};

test("puts a new bookmark first in the lesson's list, and creates no list that was never fetched", () => {
  const state = apply(fetched, added);
  expect(idsOf(state.lessonLevelData, 7)).toEqual([2, 1]);
  expect(state.courseLevelData[5]).toBeUndefined();
});

test("fetches the earlier entries of a lesson after a new one was added to a list that failed to load", async () => {
  let isDown = true;
  const { store, facts } = openCourses([notesAndBookmark(), testInView(0)], (_url, body) => {
    // Only the added entry is sent with a body. The answer has to name lesson 88, because the
    // reducer files the new entry under the lesson id of the response, and entry() alone would put
    // it into lesson 7.
    if (body) return { ...entry(2), lesson_id: 88 };
    if (isDown) throw "Down";
    return { records: [entry(2), entry(1)] };
  });
  facts.selectNavigationCurrentScreen = "lessonPlayer";
  store.dispatch(navigated("lessonPlayer"));
  await settle();
  // The list has already failed at this point. The add then succeeds, and entry 1 can only come
  // from a second fetch of the list.
  isDown = false;
  await store.doAddNoteBook({ lesson_id: 88, course_id: 5, note_type: 1, product_type: 0 });
  await settle();
  expect(idsOf(store.selectNotesDataRaw().lessonLevelData, 88)).toEqual([2, 1]);
});

test("keeps the notes if a newer product list shows changed access, and empties them when other data expires", () => {
  // Without isNewer, the whole state returns to its initial value. With it, the reducer changes
  // nothing.
  const expired = { type: notifications.DATA_EXPIRED, courseIds: [5] };
  expect(idsOf(apply(fetched, { ...expired, isNewer: true }).lessonLevelData, 7)).toEqual([1]);
  expect(apply(fetched, expired).lessonLevelData).toEqual({});
});

test("removes a deleted entry from all lists, even if the response is empty", () => {
  // The response is null, so the entry has to be found by notesId alone.
  const state = apply(fetched, added, { type: actions.DELETE_NOTES_SUCCESS, notesId: 1, response: null });
  expect(idsOf(state.lessonLevelData, 7)).toEqual([2]);
});

test("skips entries of the next page that are loaded already", () => {
  // The leading null stands for an empty record in the response, which must not become an entry.
  const page = (ids: number[], typeOfRequest: FlatListLoadType): Action => ({
    type: actions.COURSES_NOTES_FETCH_SUCCESS,
    courseId: 5,
    typeOfRequest,
    response: { records: [null, ...ids.map(entry)] },
  });
  // Entry 2 is on both pages, as happens when a new entry moves the others down between two
  // requests. It has to keep its first place and appear once.
  const state = apply(page([3, 2], flatListLoadType.FIRST_LOAD), page([2, 1], flatListLoadType.LOAD_MORE));
  expect(idsOf(state.courseLevelData, 5)).toEqual([3, 2, 1]);
});

// The columns are the ids on the refreshed first page, the number of pages that it reports, and
// the expected list. Before the refresh, page 1 held 4, 3, 2 and page 2 held 1. With 5, 4, 3 on
// the new page, the older 2 and 1 stay behind it. With 4, 2, 1, the missing 3 must not come back.
// With one page in total, nothing may follow 4 and 2, so 1 goes too.
test.each([
  ["new entries", [5, 4, 3], 2, [5, 4, 3, 2, 1]],
  ["one entry less", [4, 2, 1], 2, [4, 2, 1]],
  ["less than a full page", [4, 2], 1, [4, 2]],
])("updates the list when a refreshed first page contains %s", (_, newer, pages, all) => {
  const page = (ids: number[], page_number: number, total_matched_pages: number) => ({
    records: ids.map(entry),
    summary: { page_number, total_matched_pages },
  });
  const { FIRST_LOAD, LOAD_MORE } = flatListLoadType;
  const ask = (typeOfRequest: FlatListLoadType) => ({
    type: actions.COURSES_NOTES_FETCH,
    courseId: 5,
    typeOfRequest,
  });
  const got = (typeOfRequest: FlatListLoadType, response: ReturnType<typeof page>) => ({
    type: actions.COURSES_NOTES_FETCH_SUCCESS,
    courseId: 5,
    typeOfRequest,
    response,
  });
  // Ends with a request for page 2 that has no answer yet. Cases that need only the loaded first
  // page cut it off with slice(0, 2).
  const first = [ask(FIRST_LOAD), got(FIRST_LOAD, page([4, 3, 2], 1, 2)), ask(LOAD_MORE)];
  const more = got(LOAD_MORE, page([1], 2, 2));
  const renewed = got(FIRST_LOAD, page(newer, 1, pages));
  const state = apply(...first, more, renewed);
  expect(idsOf(state.courseLevelData, 5)).toEqual(all);
  // Here the refreshed first page arrives before page 2. It must not end the pending request for
  // more, nor change the page count from which that request continues.
  expect(apply(...first, renewed).courseLevelData[5]).toMatchObject({
    loadingType: LOAD_MORE,
    currentPage: 1,
  });
  // Opening the notes page sets the list to IDLE, so the next first request is a real reload, and
  // its answer replaces the whole list instead of being merged with the older entries.
  const reopened = navigated("notes", { params: { courseId: 5 } });
  expect(idsOf(apply(...first, more, reopened, ask(FIRST_LOAD), renewed).courseLevelData, 5)).toEqual(newer);
  // An unanswered first request is repeated while the learner may be editing an entry of the cached response.
  const failed = {
    type: actions.COURSES_NOTES_FETCH_FAILED,
    courseId: 5,
    error: { errorCode: 600, errorMessage: "" },
  };
  // The list goes from loaded to IDLE, IN_PROGRESS and FAILED. The last request then finds a
  // status other than IDLE and three entries, so the reducer reports SUCCESS and leaves the
  // entries in view.
  const { courseLevelData } = apply(...first.slice(0, 2), reopened, ask(FIRST_LOAD), failed, ask(FIRST_LOAD));
  expect(courseLevelData[5]).toMatchObject({
    fetchStatus: fetchStatus.SUCCESS,
    loadingType: flatListLoadType.NO_LOAD,
  });
  expect(idsOf(courseLevelData, 5)).toEqual([4, 3, 2]);
  // A refresh joins the pending first request, so its response also ends the refresh.
  const refreshed = apply(...first.slice(0, 2), ask(FIRST_LOAD), ask(flatListLoadType.REFRESH), renewed);
  expect(refreshed.courseLevelData[5].loadingType).toBe(flatListLoadType.NO_LOAD);
});

test("counts a favourite on two pages once, and removes it when it was deleted here or elsewhere", () => {
  // The ids are course ids. The favourite's own id is ten times as large, so a mix-up of the two
  // would show in the result.
  const page = (ids: number[], page_number?: number): Action => ({
    type: "@noteBook/favouritesFetchSuccess",
    data: { records: ids.map((id) => ({ id: id * 10, course_id: id })), summary: { page_number } },
  });
  const { favouriteData } = apply(page([1, 2]), page([2, 3]), {
    type: "@noteBook/deleteFavouriteSuccess",
    data: 1,
  });
  expect(favouriteData).toMatchObject({ favouriteIds: [2, 3], favouriteIdList: { 2: 20, 3: 30 } });
  // toMatchObject ignores additional keys, so the removal of course 1 from the map needs its own
  // check.
  expect(favouriteData.favouriteIdList).not.toHaveProperty("1");
  // A response that says it is page 1 starts the list afresh, which drops course 1 if it was
  // removed elsewhere. Pages without a number, as above, are added to the list.
  expect(apply(page([1, 2], 1), page([2], 1)).favouriteData.favouriteIds).toEqual([2]);
});

test("shows the notes of the current lesson, even if the route names another one", () => {
  // The route still names lesson 7, although lesson 8 was opened before. Id 0 lets the state
  // follow the current lesson.
  const leaveNotes = navigated("lessonPlayer", {
    prevScreen: "notes",
    params: { courseId: 5, lessonId: 7 },
  });
  const opened: Action = { type: "@courses/lessonChanged", lessonId: 8 };
  expect(apply(opened, leaveNotes).currentBookMarkLessonId).toBe(0);
});

test("shows the notes of the current course after the notes page of another course was closed", async () => {
  const { store, facts, sent } = openCourses([notesAndBookmark(), testInView(0)], () => ({
    records: [entry(1)],
  }));
  // The screen is set twice because it is read in two places: selectors use the fact, while the
  // reducer uses currentScreen and prevScreen of the message.
  const go = async (currentScreen: string, prevScreen: string, params = {}) => {
    facts.selectNavigationCurrentScreen = currentScreen;
    store.dispatch(navigated(currentScreen, { prevScreen, params }));
    await settle();
  };
  facts.selectCurrentCourseId = 5;
  await go("notes", "courseDetails", { courseId: 5 });
  await go("courseDetails", "notes", { courseId: 5 });
  facts.selectCurrentCourseId = 6;
  await go("courseDetailsSections", "courseDetails", { courseId: 6 });
  // Exactly two requests: going back from the notes page to course 5 sends none, and course 6 gets
  // its own.
  expect(sent.map(({ params }) => (params as { course_id: number }).course_id)).toEqual([5, 6]);
  expect(store.selectCurrentCourseNoteBookData()).toBe(store.selectNotesDataRaw().courseLevelData[6]);
});

test.each([
  ["lessonPlayer", { lesson_id: 88 }],
  ["courseDetailsSections", { course_id: 512 }],
])("fetches the bookmarks on the screen %s again when a lost network returns", async (screen, params) => {
  // Takes the real network reducer, so that the OFFLINE and ONLINE messages below change the state
  // that a repeated fetch depends on.
  const network = { name: "networkStatus", getReducer: networkBundle.getReducer };
  let isLost = true;
  const { store, facts, sent } = openCourses([notesAndBookmark(), testInView(0), network], () => {
    if (isLost) throw { error: { errorCode: 600, errorMessage: "No network" } };
    return { records: [entry(1)] };
  });
  facts.selectNavigationCurrentScreen = screen;
  store.dispatch(navigated(screen));
  await settle();
  store.dispatch({ type: network_actions.OFFLINE });
  isLost = false;
  store.dispatch({ type: network_actions.ONLINE, connType: "wifi" });
  await settle();
  // The arrays must have equal length to match, so this also proves that the failed request is
  // repeated once and not more often.
  expect(sent).toMatchObject([{ params }, { params }]);
  const { lessonLevelData, courseLevelData } = store.selectNotesDataRaw();
  expect((lessonLevelData[88] ?? courseLevelData[512]).noteBooks).toHaveLength(1);
});

test("fetches the bookmarked questions of a test once for its solutions, and updates them after changes", async () => {
  // Question ids are ten times the entry id: entry 1 belongs to question 10 and entry 2 to
  // question 20.
  const question = (id: number) => ({ ...entry(id), quiz_id: 9, question_id: id * 10 });
  const { store, facts, sent } = openCourses([notesAndBookmark(), testInView(9)], (_url, body) =>
    body ? question(2) : { records: [question(1)] },
  );
  facts.selectNavigationCurrentScreen = "solutionPlayer";
  store.dispatch(navigated());
  await settle();
  expect(sent).toMatchObject([{ params: { quiz_id: 9 } }]);
  // Reads the store on every call, so the same helper shows the state before and after the
  // changes.
  const find = (id: number) => checkIsBookMarked(store.selectCurrentQuizNoteBookQuestions(), id);
  expect([find(10), find(20)]).toEqual([
    { isBookmarked: true, noteBookId: 1 },
    { isBookmarked: false, noteBookId: 0 },
  ]);
  await store.doAddNoteBook({ course_id: 5, quiz_id: 9, question_id: 20, note_type: 1, product_type: 1 });
  // Deletes by entry id, not by question id: entry 1 is the bookmark of question 10. Question 20
  // keeps the entry 2 that was just added.
  await store.doDeleteNotes(1);
  expect([find(10).isBookmarked, find(20).noteBookId]).toEqual([false, 2]);
});
