import type { RequestFailure } from "@/core/app-state";
import { type FetchStatus, fetchStatus } from "@/core/constants";
import { type Bundle, fetchNothing, stateBundle } from "@/core/store";

/** Completed lessons by course, the latest first. */
export type CourseCompletionData = Record<number, number[]>;

interface CourseCompletionStats {
  fetchStatus: FetchStatus;
  /** Null until it is known. */
  courseCompletionData: CourseCompletionData | null;
  completedLessonData: Record<number, { lessonId: number; sectionId: number }> | null;
  markAsCompleteError: RequestFailure | null;
  markAsIncompleteError: RequestFailure | null;
  getCourseStatsError: RequestFailure | null;
}

declare global {
  interface StoreStates {
    courseCompletionStats: CourseCompletionStats;
  }
  interface StoreSelectors {
    selectCourseCompletionStatsRaw: CourseCompletionStats;
    selectCourseCompletionData: CourseCompletionData | null;
    /** Undefined for a course without completed lessons. */
    selectCurrentCourseCompletionStats: number[] | null | undefined;
  }
  interface StoreActions {
    /** `isByHand` tells a learner's press from a lesson that was played to its end. */
    doMarkLessonAsComplete(lessonId: number, courseId: number, isByHand: boolean): Promise<void>;
    doMarkLessonAsIncomplete(lessonId: number, courseId: number): Promise<void>;
  }
}

const initial: CourseCompletionStats = {
  fetchStatus: fetchStatus.IDLE,
  courseCompletionData: null,
  completedLessonData: null,
  markAsCompleteError: null,
  markAsIncompleteError: null,
  getCourseStatsError: null,
};

/** Completed lessons of each course. */
export const courseCompletionStatsBundle: Bundle = {
  ...stateBundle("courseCompletionStats", initial),
  selectCourseCompletionStatsRaw: (state) => state.courseCompletionStats,
  selectCourseCompletionData: (state) => state.courseCompletionStats.courseCompletionData,
  selectCurrentCourseCompletionStats: () => null,
  doMarkLessonAsComplete: fetchNothing,
  doMarkLessonAsIncomplete: fetchNothing,
};
