import { useEffect } from "react";
import { navigatorScreens } from "@/core/constants";
import { useAppStore, useStore } from "@/core/store";

/**
 * Stores the current lesson when the details page of the course opens over the player. If the learner opened the course
 * without choosing a lesson, the player would otherwise lose its current lesson.
 */
export function usePinnedLesson(): void {
  const app = useAppStore();
  const { navigationCurrentScreen } = useStore("selectNavigationCurrentScreen");
  useEffect(() => {
    const courseId = app.selectCurrentCourseId();
    const lessonId = app.selectCurrentLessonId();
    const sectionId = app.selectCurrentCourseSectionId();
    const isOverPlayer = navigationCurrentScreen === navigatorScreens.COURSE_DETAILS;
    if (!isOverPlayer || !courseId || !lessonId || !sectionId || app.selectLastAccessedLesson()) return;
    app.doSetCurrentAccessingLesson({ courseId, sectionId, lessonId }, lessonId);
  }, [app, navigationCurrentScreen]);
}
