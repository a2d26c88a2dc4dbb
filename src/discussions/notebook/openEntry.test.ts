/*
 * Checks where a tap on an entry leads. tap() runs openEntry with callbacks that write their name
 * and arguments into one array, so the cases can compare which callbacks ran, with what, and in
 * which order. The report of the visit is expected last, even if nothing was opened.
 */
import type { NoteBookCardProps, NoteBookEntry } from "./entryModels";
import { openEntry } from "./openEntry";

const NOW = 1000;
const entry: NoteBookEntry = {
  noteBookId: 4,
  noteBookType: 1,
  productType: 0,
  courseId: 5,
  sectionId: 7,
  lessonId: 2,
};
const question: NoteBookEntry = { ...entry, productType: 1, quizId: 6, questionId: 8 };

/**
 * The course overrides replace whole top-level fields of the default data, which describes a
 * purchased course with lessons 1 and 2 in section 7.
 */
function tap(item: NoteBookEntry, course: object = {}) {
  const calls: unknown[][] = [];
  const note =
    (name: string) =>
    (...given: unknown[]) =>
      calls.push([name, ...given]);
  const courseData = {
    currentCourseId: 5,
    currentCourseType: 1,
    userEnrollmentState: 2,
    currentCourseLessons: { lessonDetails: { 2: { lessonType: 2, slides: { slideDetails: {} } } } },
    currentCourseSections: { sectionDetails: { 7: { lessonIds: [1, 2] } } },
    ...course,
  };
  const callbacks = {
    // Isn't recorded. Its fixed 3 shows up as initialSlideIdx only if the entry names a file.
    getSlideNumber: () => 3,
    SetCurrentAccessingLesson: note("lesson"),
    navigateToSolutionPlayer: note("solution"),
    navigateBack: note("back"),
  };
  const props = { item, callbacks, data: { courseData, common: { isAllNotesScreen: true } } };
  openEntry(
    { ...props, doSendBookmarkVisitedEvent: note("visit") } as unknown as NoteBookCardProps,
    note("buy"),
    NOW,
  );
  return calls;
}

/**
 * 1004 is the entry id 4 plus NOW.
 */
const place = { courseId: 5, sectionId: 7, autoScrollLessonTs: NOW, currentBookMarkIdTs: 1004 };

test.each([
  [
    "a bookmark with slide and time",
    { ...entry, srcName: "a.mp4", timeStamp: 95 },
    { lessonId: 2, initialSlideIdx: 3, initialSlideSeekPos: 95 },
  ],
  ["a bookmark without a slide", { ...entry, timeStamp: 0 }, { lessonId: 2 }],
  ["a bookmark of a section", { ...entry, lessonId: null }, { lessonId: 1 }],
])("opens the lesson of %s and closes the list", (_case, item, access) => {
  // The order matters: the lesson is set before the list closes, and the visit comes third.
  const [lesson, back, [, visit]] = tap(item);
  expect(lesson).toEqual(["lesson", { ...place, ...access }, access.lessonId]);
  expect(back).toEqual(["back"]);
  expect(visit).toMatchObject({ post_id: 5, bookmark_id: 4, product_type: 0 });
});

test.each([
  ["opens the solution of a question if the course was bought", question, {}, [["solution", 6, 8, 1, 2, 1]]],
  ["asks the learner to buy the course of a question", question, { userEnrollmentState: 1 }, [["buy"]]],
  ["opens nothing for a question without a test", { ...question, quizId: null }, {}, []],
  ["opens nothing if the section no longer exists", { ...entry, sectionId: 9 }, {}, []],
  ["opens nothing if the product isn't a course", entry, { currentCourseType: 2 }, []],
])("%s, and reports the visit", (_case, item, course, expected) => {
  const calls = tap(item, course);
  // Leaves out the last call, the visit, which the next line checks.
  expect(calls.slice(0, -1)).toEqual(expected);
  expect(calls.at(-1)?.[0]).toBe("visit");
});
