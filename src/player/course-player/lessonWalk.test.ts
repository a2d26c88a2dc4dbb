/*
 * Checks the order in which learners move through lessons, and which lesson or section must be
 * completed first. The tests share one small syllabus, and `walk` builds the data for each case
 * from it. The default is a course that isn't sequential and has been bought, so tests pass only
 * what differs. The empty third section shows where plain neighbours and trial lessons give
 * different results.
 */
import { EnrollmentState, SequentialPath } from "@/core/enums";
import { lessonToDoFirst, nextLesson, previousLesson, previousUnit, type Walk } from "./lessonWalk";

/** Four sections with the lessons [1, 2], [3, 5], [] and [4]. Lessons 1, 3 and 4 are trial lessons. */
const syllabus: Record<number, number[]> = { 10: [1, 2], 20: [3, 5], 30: [], 40: [4] };
/**
 * Object keys are strings, so the section id is turned back into a number, as the functions return
 * it in a `Place`.
 */
const lessonDetails = Object.fromEntries(
  Object.entries(syllabus).flatMap(([sectionId, ids]) =>
    ids.map((id) => [id, { id, sectionId: Number(sectionId), isTrialLesson: [1, 3, 4].includes(id) }]),
  ),
);
/**
 * Fields in `more` replace the defaults whole, without merging. A test that changes one lesson
 * must therefore pass all lesson details.
 */
const walk = (more: Partial<Walk> = {}) =>
  ({
    sections: {
      sectionIds: [10, 20, 30, 40],
      sectionDetails: Object.fromEntries(
        Object.entries(syllabus).map(([id, lessonIds]) => [id, { lessonIds }]),
      ),
    },
    lessons: { lessonDetails },
    isSequential: false,
    enrollmentState: EnrollmentState.PURCHASED,
    ...more,
  }) as unknown as Walk;

// Only the directly adjacent section is looked at. Lesson 5 has no next lesson and lesson 4 has no
// previous one, because the empty section 30 lies between them.
test.each([
  [1, undefined, 2],
  [2, 1, 3],
  [3, 2, 5],
  [5, 3, undefined],
  [4, undefined, undefined],
])("has for lesson %i the previous lesson %s and the next lesson %s", (lessonId, before, after) => {
  expect(previousLesson(walk(), lessonId)?.lessonId).toBe(before);
  expect(nextLesson(walk(), lessonId)?.lessonId).toBe(after);
});

test("leads enrolled learners only through the trial lessons of a sequential course", () => {
  const enrolled = walk({ isSequential: true, enrollmentState: EnrollmentState.ENROLLED });
  // Lesson 3 leads to 4 here, since trial lessons are searched in the flat order 1, 2, 3, 5, 4,
  // where empty sections leave no gap.
  expect([1, 2, 3, 4].map((id) => nextLesson(enrolled, id)?.lessonId)).toEqual([3, 3, 4, undefined]);
  expect(previousUnit(enrolled, SequentialPath.LESSON, 3)).toMatchObject({ previousId: 1 });
  expect(lessonToDoFirst(enrolled, 3)).toEqual({ sectionId: 10, lessonId: 1 });
  // Once the course is bought, the lesson directly before counts, so the result is 2 instead of
  // the trial lesson 1.
  expect(previousUnit(walk(), SequentialPath.LESSON, 3)).toMatchObject({ previousId: 2 });
  expect(previousUnit(walk(), SequentialPath.SECTION, 3)).toMatchObject({ previousId: 10 });
});

test("doesn't require a lesson that has to be bought before the first trial lesson", () => {
  // Leaves 3 and 4 as the only trial lessons, so nothing before lesson 3 can be required.
  const lessons = { lessonDetails: { ...lessonDetails, 1: { ...lessonDetails[1], isTrialLesson: false } } };
  const enrolled = { isSequential: true, enrollmentState: EnrollmentState.ENROLLED };
  const paidFirst = walk({ ...enrolled, lessons: lessons as unknown as Walk["lessons"] });
  expect(previousUnit(paidFirst, SequentialPath.LESSON, 3)).toMatchObject({ previousId: null });
  expect(previousUnit(paidFirst, SequentialPath.LESSON, 4)).toMatchObject({ previousId: 3 });
});
