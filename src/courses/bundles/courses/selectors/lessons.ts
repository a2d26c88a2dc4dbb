/*
 * Derives the open lesson, its section and its start position from the course in view.
 * `selectLastAccessedLesson` finds the record for the current course, `selectCurrentLessonId`
 * weighs it against the last played lesson and the route, and `selectCurrentLessonDetails` looks
 * up the chosen id. Title, type, slides and player data follow from those details, and the
 * position from the id and the sections. A test series has its own pair of selectors, which use
 * neither the route nor the last played lesson.
 */
import { CourseType, LessonPositionType } from "@/core/enums";
import { createSelector } from "@/core/store";
import { hasSyllabus } from "../../../constants";
import { toInteger } from "../../../conversion/figures";
import { setPlayerData } from "../../../conversion/playerData";
import type { CourseDetails } from "../../../models/product";
import type { Lesson, Sections } from "../../../models/syllabus";
import type { SelectorMembers } from "./shared";

/**
 * These two constants are shared so that a course without sections or lessons gives the same
 * reference each time. A literal inside a selector would be a new object on each run and would
 * make dependent selectors run again.
 */
const noSections: Sections = { sectionDetails: {}, sectionIds: [] };
const noIds: number[] = [];

/**
 * Looks at the first section only, in the order of `sectionIds`. The result is 0 if there are no
 * sections or if that section is empty, even when a later section has lessons.
 */
const firstLessonOf = ({ sections }: CourseDetails) =>
  sections?.sectionDetails[sections.sectionIds[0]]?.lessonIds[0] ?? 0;

/**
 * Only a missing value becomes null. An empty text or a 0 in the lesson is passed on as it is.
 */
const ofLesson = <Name extends keyof Lesson>(name: Name) =>
  createSelector("selectCurrentLessonDetails", (lesson) => lesson?.[name] ?? null);

/**
 * Compares the lesson with the two outer ends of the syllabus, not with the ends of its own
 * section. With lessons 10 and 11 in the first section and 12 in the second, 10 is first, 11 is
 * intermediate and 12 is last. An id that is in neither place counts as intermediate, even if no
 * section contains it.
 */
function positionOf(lessonId: number, { sectionIds, sectionDetails }: Sections): LessonPositionType {
  const isFirst = sectionDetails[sectionIds[0]]?.lessonIds[0] === lessonId;
  // `at(-1)` gives undefined for an empty list, and the key 0 then takes its place. The selector
  // that calls this function has already ruled out an empty list.
  const isLast = sectionDetails[sectionIds.at(-1) ?? 0]?.lessonIds.at(-1) === lessonId;
  // This has to be tested before the single conditions, because the lesson of a course with just
  // one lesson meets both.
  if (isFirst && isLast) return LessonPositionType.SINGLE_LESSON;
  if (isFirst) return LessonPositionType.FIRST_LESSON;
  return isLast ? LessonPositionType.LAST_LESSON : LessonPositionType.INTERMEDIATE_LESSON;
}

/** Selectors for the open lesson, and for the position at which it starts. */
export const lessonSelectors: SelectorMembers = {
  selectCurrentCourseSections: createSelector(
    "selectCurrentCourseDetails",
    (course) => course?.sections ?? noSections,
  ),
  selectCurrentCourseLessons: createSelector(
    "selectCurrentCourseDetails",
    (course) => course?.lessons ?? null,
  ),
  selectHasNoLessons: createSelector(
    "selectCurrentCourseDetails",
    (course) => hasSyllabus(course?.courseType) && !course?.lessons?.lessonIds.length,
  ),
  selectFreeLessonIds: createSelector("selectCurrentCourseLessons", (lessons) =>
    lessons ? lessons.lessonIds.filter((id) => lessons.lessonDetails[id].isTrialLesson) : noIds,
  ),

  selectCurrentLessonId: createSelector(
    "selectCurrentCourseDetails",
    "selectLastAccessedLesson",
    "selectNavigationData",
    "selectResumeMediaLastLessonForCourse",
    (course, opened, route, lastPlayed) => {
      // 0 stands for no lesson. A product without a syllabus gets it even if a lesson was recorded
      // for it or the route names one.
      if (!course || !hasSyllabus(course.courseType)) return 0;
      // The lesson from a link or from the last visit may have been removed from the course.
      const isThere = (id: number) => Boolean(course.lessons?.lessonDetails[id]);
      // The order is the priority: the lesson opened last, then the one played last, then the one
      // in the route. If these are 31, 12 and 15 and the course no longer has 31, the result is
      // 12.
      const wanted = [opened?.lessonId ?? 0, lastPlayed ?? 0, toInteger(route.lessonId)];
      // If none of the three is in the course, or its lessons are missing, the first lesson is
      // used, which can again be 0.
      return wanted.find(isThere) ?? firstLessonOf(course);
    },
  ),
  selectCurrentTestSeriesLessonId: createSelector(
    "selectCurrentCourseDetails",
    "selectLastAccessedLesson",
    (course, opened) =>
      course?.courseType === CourseType.TEST_SERIES ? opened?.lessonId || firstLessonOf(course) : 0,
  ),
  selectCurrentCourseSectionId: createSelector(
    "selectCurrentCourseDetails",
    "selectLastAccessedLesson",
    "selectNavigationData",
    "selectCurrentLessonDetails",
    // The lesson's own section comes first. A link may contain another section, if the lesson was moved.
    (course, opened, route, lesson) =>
      lesson?.sectionId ||
      opened?.sectionId ||
      toInteger(route.sectionId) ||
      course?.sections?.sectionIds[0] ||
      0,
  ),
  selectCurrentSectionTitle: createSelector(
    "selectCurrentCourseSections",
    "selectCurrentCourseSectionId",
    ({ sectionDetails }, id) => sectionDetails[id]?.sectionTitle ?? null,
  ),

  selectCurrentLessonDetails: createSelector(
    "selectCurrentLessonId",
    "selectCurrentCourseDetails",
    (id, course) => course?.lessons?.lessonDetails[id] ?? null,
  ),
  selectCurrentTestSeriesLessonDetails: createSelector(
    "selectCurrentTestSeriesLessonId",
    "selectCurrentCourseDetails",
    (id, course) => course?.lessons?.lessonDetails[id] ?? null,
  ),
  selectCurrentLessonTitle: ofLesson("lessonTitle"),
  selectCurrentLessonType: ofLesson("lessonType"),
  selectCurrentLessonSlides: ofLesson("slides"),
  selectCurrentLessonDescriptions: createSelector("selectCurrentLessonDetails", (lesson) =>
    lesson
      ? { shortDescription: lesson.lessonShortDescription, longDescription: lesson.lessonLongDescription }
      : null,
  ),
  selectCurrentLessonPosition: createSelector(
    "selectCurrentLessonId",
    "selectCurrentCourseSections",
    (id, sections) => (id && sections.sectionIds.length ? positionOf(id, sections) : null),
  ),

  selectLastAccessedLesson: createSelector(
    "selectCurrentCourseId",
    "selectLastAccessedLessons",
    (id, opened) => opened[id] ?? null,
  ),
  selectInitialSlideIndexForPayer: createSelector(
    "selectLastAccessedLesson",
    (opened) => opened?.initialSlideIdx ?? 0,
  ),
  selectInitialSlideSeekPosForPayer: createSelector(
    "selectLastAccessedLesson",
    (opened) => opened?.initialSlideSeekPos ?? 0,
  ),
  selectIsAutoPlayEnabledForLesson: createSelector(
    "selectLastAccessedLesson",
    (opened) => opened?.isAutoPlay ?? false,
  ),
  selectAutoScrollLessonTs: createSelector(
    "selectLastAccessedLesson",
    (opened) => opened?.autoScrollLessonTs ?? 0,
  ),
  selectPlayerDataOfCurrentLesson: createSelector(
    "selectCurrentLessonDetails",
    "selectCurrentCourseDetails",
    "selectUserEnrollmentState",
    "selectCurrentBundleId",
    "selectIsCourseFree",
    (lesson, course, state, bundleId, isFree) =>
      lesson && course ? setPlayerData(lesson, course, state, bundleId, isFree) : null,
  ),
};
