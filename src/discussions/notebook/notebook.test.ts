import { flatListLoadType } from "@/ui-mobile/enums";
import { noteBookActions as actions } from "./constants";
import type { EntryAnswer } from "./lists";
import { getSlideData } from "./position";
import { initial, reducer } from "./reducer";

test.each([
  ["2:125:lecture.mp4", 3, 125, "lecture.mp4"],
  ["1:47.5:intro.mp4", 2, 47.5, "intro.mp4"],
  ["/learn/pdf-basics/12/345?link:0:30:", 1, 30, null],
  ["/learn/algebra/12/345", 1, 0, null],
  ["0:40:notes.epdf", 1, 0, "notes.epdf"],
  ["3:abc:k1", 4, 0, "k1"],
])("%s is slide %d, second %d", (link, slideNumber, timeStamp, slideName) => {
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
const apply = (...all: { type: string; [member: string]: unknown }[]) => all.reduce(reducer, initial);
const idsOf = (lists: (typeof initial)["lessonLevelData"], id: number) =>
  lists[id]?.noteBooks.map(({ noteBookId }) => noteBookId);

const fetched = { type: actions.LESSON_NOTES_FETCH_SUCCESS, lessonId: 7, response: { records: [entry(1)] } };
const added = {
  type: actions.ADD_NOTEBOOK_SUCCESS,
  payload: { lesson_id: 7, course_id: 5 },
  response: entry(2),
};

test("a new bookmark stands first in the lesson's list, and makes no list whole that was never fetched", () => {
  const state = apply(fetched, added);
  expect(idsOf(state.lessonLevelData, 7)).toEqual([2, 1]);
  expect(state.courseLevelData[5]).toBeUndefined();
});

test("a deleted one leaves every list, whatever the platform answers", () => {
  const state = apply(fetched, added, { type: actions.DELETE_NOTES_SUCCESS, notesId: 1, response: null });
  expect(idsOf(state.lessonLevelData, 7)).toEqual([2]);
});

test("a further page skips what a new entry pushed onto it", () => {
  const page = (ids: number[], typeOfRequest: number) => ({
    type: actions.COURSES_NOTES_FETCH_SUCCESS,
    courseId: 5,
    typeOfRequest,
    response: { records: ids.map(entry) },
  });
  const state = apply(page([3, 2], flatListLoadType.FIRST_LOAD), page([2, 1], flatListLoadType.LOAD_MORE));
  expect(idsOf(state.courseLevelData, 5)).toEqual([3, 2, 1]);
});

test("a favourite that came with two pages counts once, and goes at once", () => {
  const page = (ids: number[]) => ({
    type: "@noteBook/favouritesFetchSuccess",
    data: { records: ids.map((id) => ({ id: id * 10, course_id: id })) },
  });
  const { favouriteData } = apply(page([1, 2]), page([2, 3]), {
    type: "@noteBook/deleteFavouriteSuccess",
    data: 1,
  });
  expect(favouriteData).toMatchObject({ favouriteIds: [2, 3], favouriteIdList: { 2: 20, 3: 30 } });
  expect(favouriteData.favouriteIdList).not.toHaveProperty("1");
});

test("the notes of a lesson are those of the one in view, whichever route led to the course", () => {
  const leaveNotes = {
    type: "@notifications/navigationChanged",
    currentScreen: "lessonPlayer",
    prevScreen: "notes",
    params: { courseId: 5, lessonId: 7 },
  };
  const opened = { type: "@courses/lessonChanged", lessonId: 8 };
  expect(apply(opened, leaveNotes).currentBookMarkLessonId).toBe(0);
});
