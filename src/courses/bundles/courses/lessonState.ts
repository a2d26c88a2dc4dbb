import { toInteger } from "../../conversion/figures";
import type { AccessingLesson, AccessingLessonRequest } from "../../models/playing";
import type { Lesson } from "../../models/syllabus";
import { type Courses, changeDetails } from "./entries";

function changeLesson(
  courses: Courses,
  courseId: number,
  lessonId: number,
  change: (lesson: Lesson) => Partial<Lesson>,
): Courses {
  const lessons = courses[courseId]?.courseDetails?.lessons;
  const lesson = lessons?.lessonDetails[lessonId];
  if (!lessons || !lesson) return courses;
  const lessonDetails = { ...lessons.lessonDetails, [lessonId]: { ...lesson, ...change(lesson) } };
  return changeDetails(courses, courseId, () => ({ lessons: { ...lessons, lessonDetails } }));
}

/** On a sequential path, a lesson stays locked until the previous lesson or section is completed. */
export interface LessonLock {
  courseId: number;
  lessonId?: number;
  isLessonLocked: boolean;
}

export const updateLessonDetails = (courses: Courses, { courseId, lessonId, isLessonLocked }: LessonLock) =>
  changeLesson(courses, courseId, Number(lessonId), () => ({ isLessonLocked }));

/** Stores the id of the learner's like. Null means that the learner doesn't like the lesson any more. */
export const updateLikeIdForLesson = (
  courses: Courses,
  courseId: number,
  lessonId: number,
  likeId: number | null,
): Courses =>
  changeLesson(courses, courseId, lessonId, ({ likeCount }) => ({
    likeId,
    isLiked: Boolean(likeId),
    likeCount: Math.max(0, likeCount + (likeId ? 1 : -1)),
  }));

/** Reads the lesson to open from a request or from route parameters. Missing values become 0. */
export const toAccessingLesson = (
  wanted: { [Member in keyof AccessingLesson]?: unknown },
): AccessingLesson => ({
  sectionId: Number(wanted.sectionId) || 0,
  lessonId: Number(wanted.lessonId) || 0,
  autoScrollLessonTs: toInteger(wanted.autoScrollLessonTs),
  initialSlideIdx: toInteger(wanted.initialSlideIdx),
  initialSlideSeekPos: toInteger(wanted.initialSlideSeekPos),
  isAutoPlay: Boolean(wanted.isAutoPlay),
  isLessonLocked: Boolean(wanted.isLessonLocked),
  currentBookMarkIdTs: toInteger(wanted.currentBookMarkIdTs),
});

type Accessing = Record<number, AccessingLesson>;

/** Stores which lesson of a course is open. */
export const setCurrentAccessingLessonData = (
  lessons: Accessing,
  request: AccessingLessonRequest,
): Accessing =>
  request.courseId && request.sectionId
    ? { ...lessons, [request.courseId]: toAccessingLesson(request) }
    : lessons;
