/*
 * Merges the store's player data, the requested start, the lesson's details and the learner's data
 * into the single object that the player receives. Where sources share a field, the later one
 * wins: `start` overrides the player data, the fields written out override both, and `learner`
 * overrides those. The result is memoized on the identity of `start`, so a caller that passes a
 * new object on each render gets new lesson data each time.
 */
import { useMemo } from "react";
import { useAppStore, useStore } from "@/core/store";
import type { LessonData, LessonStart } from "../core";
import { useLearnerData } from "../useLearnerData";

/**
 * Data of the current lesson, its course and the learner for the player. Undefined until the lesson and the course
 * have loaded.
 */
export function useLessonData(start: LessonStart): LessonData | undefined {
  const store = useStore(
    "selectPlayerDataOfCurrentLesson",
    "selectCurrentLessonDetails",
    "selectCurrentLessonPosition",
    "selectCurrentCourseType",
    "selectCurrentCourseCompletionStats",
    "selectUserEnrollmentState",
  );
  const learner = useLearnerData();
  const app = useAppStore();
  return useMemo(() => {
    const { playerDataOfCurrentLesson: data, currentLessonDetails: lesson } = store;
    if (!data || !lesson) return undefined;
    return {
      ...data,
      ...start,
      currentLessonId: data.lessonId,
      isTrialUser: Boolean(data.isTrialUser),
      queryparams: data.queryparams ?? "",
      isMarkedAsCompleted: Boolean(store.currentCourseCompletionStats?.includes(data.lessonId)),
      lessonPosition: store.currentLessonPosition,
      lessonChapters: lesson.lessonChapters as LessonData["lessonChapters"],
      lessonType: lesson.lessonType,
      liveLessonData: lesson.liveLessonDetails,
      mocktestId: lesson.mockTestId,
      courseType: store.currentCourseType ?? undefined,
      enrollmentState: store.userEnrollmentState,
      ...learner,
      // Placed after `learner`, so nothing can replace it. It clears the course this data was
      // built for.
      onLeaveZoomMeeting: () => app.doClearCourseData(data.courseId),
    };
  }, [store, start, learner, app]);
}
