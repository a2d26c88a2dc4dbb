/*
 * Resolves the id lists of a course into section and lesson objects, and ranks the lessons by date
 * or by likes. Both rankings go through the sections, so a lesson that no section lists is never
 * ranked.
 */
import { toDate } from "@/core/utils";
import type { CourseDetails, Lesson, Section } from "@/courses";

/**
 * An id without an entry in `sectionDetails` is dropped, because `flatMap` flattens the `[]` away.
 */
export const sectionsOf = ({ sections }: CourseDetails): Section[] =>
  sections?.sectionIds.flatMap((id) => sections.sectionDetails[id] ?? []) ?? [];

export const lessonsOf = ({ lessons }: CourseDetails, section?: Section): Lesson[] =>
  section?.lessonIds.flatMap((id) => lessons?.lessonDetails[id] ?? []) ?? [];

export const allLessonsOf = (course: CourseDetails): Lesson[] =>
  sectionsOf(course).flatMap((section) => lessonsOf(course, section));

/**
 * The lessons for which `figureOf` returns the highest values, in descending order. Lessons with equal values are
 * sorted by id.
 */
const highest = (lessons: readonly Lesson[], figureOf: (lesson: Lesson) => number, count: number) =>
  [...lessons].sort((one, other) => figureOf(other) - figureOf(one) || one.id - other.id).slice(0, count);

/**
 * A lesson without `createdAt` counts as time 0, which puts it behind the lessons dated after
 * 1970.
 */
export const newestLessons = (course: CourseDetails, count: number): Lesson[] =>
  highest(allLessonsOf(course), ({ createdAt }) => (createdAt ? toDate(createdAt).getTime() : 0), count);

/**
 * The filter runs before the cut, so likes of 5, 0 and 2 with a `count` of 3 give two lessons.
 */
export const popularLessons = (course: CourseDetails, count: number): Lesson[] =>
  highest(
    allLessonsOf(course).filter(({ likeCount }) => likeCount > 0),
    ({ likeCount }) => likeCount,
    count,
  );
