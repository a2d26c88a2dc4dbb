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

const place = { courseId: 5, sectionId: 7, autoScrollLessonTs: NOW, currentBookMarkIdTs: 1004 };

test.each([
  [
    "a slide at a time",
    { ...entry, srcName: "a.mp4", timeStamp: 95 },
    { lessonId: 2, initialSlideIdx: 3, initialSlideSeekPos: 95 },
  ],
  ["a slide lesson without a slide", { ...entry, timeStamp: 0 }, { lessonId: 2 }],
  ["a section", { ...entry, lessonId: null }, { lessonId: 1 }],
])("%s opens its lesson and leaves the list", (_case, item, access) => {
  const [lesson, back, [, visit]] = tap(item);
  expect(lesson).toEqual(["lesson", { ...place, ...access }, access.lessonId]);
  expect(back).toEqual(["back"]);
  expect(visit).toMatchObject({ post_id: 5, bookmark_id: 4, product_type: 0 });
});

test.each([
  ["a bought question opens its solution", question, {}, [["solution", 6, 8, 1, 2, 1]]],
  ["a question of a course not bought explains itself", question, { userEnrollmentState: 1 }, [["buy"]]],
  ["a question without its test opens nothing", { ...question, quizId: null }, {}, []],
  ["an entry of a section that has gone opens nothing", { ...entry, sectionId: 9 }, {}, []],
  ["an entry of a product that is no course opens nothing", entry, { currentCourseType: 2 }, []],
])("%s, and the visit is counted", (_case, item, course, expected) => {
  const calls = tap(item, course);
  expect(calls.slice(0, -1)).toEqual(expected);
  expect(calls.at(-1)?.[0]).toBe("visit");
});
