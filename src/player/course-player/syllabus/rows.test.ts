/*
 * Checks which rows the syllabus list gets, where each one starts and which one to scroll to.
 */
import type { Lessons, Sections } from "@/courses";
import { constructSyllabusData } from "./rows";

/**
 * Returns an id and its lesson as a pair for `Object.fromEntries`.
 */
const lesson = (id: number, sectionId: number, isHidden = false) => [id, { id, sectionId, isHidden }];
const course = {
  sections: { sectionIds: [10, 20, 30], sectionDetails: {} } as unknown as Sections,
  lessons: {
    lessonIds: [1, 2, 3, 4, 5, 6],
    lessonDetails: Object.fromEntries([
      lesson(1, 10),
      lesson(2, 10),
      lesson(3, 20),
      lesson(4, 20),
      lesson(5, 20),
      lesson(6, 20, true),
    ]),
  } as unknown as Lessons,
};

// Sections are 80 high and lessons 70, so lesson 4 starts at 80 + 80 + 70 = 230. Its index 3
// replaces index 1 of its section as the scroll target. Lesson 6 is hidden and gets no row.
test("lists the lessons of the open section only, with the offset of every row", () => {
  const { data, listScrollIdx, height } = constructSyllabusData(course.sections, course.lessons, 20, 4);
  expect(data.map(({ id }) => id)).toEqual([10, 20, 3, 4, 5, 30]);
  expect(data.map(({ itemOffset }) => itemOffset)).toEqual([0, 80, 160, 230, 300, 370]);
  expect([listScrollIdx, height]).toEqual([3, 450]);
  expect(constructSyllabusData(course.sections, null, 20, 4)).toEqual({
    data: [],
    listScrollIdx: 0,
    height: 0,
  });
});
