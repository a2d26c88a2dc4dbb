import { useEffect } from "react";
import { navigatorScreens } from "@/core/constants";
import { useAppStore, useStore } from "@/core/store";

/**
 * Keeps the current lesson when the details page of the course opens over the player. Until the learner has
 * chosen a lesson, the current lesson may be read from the route, which the details page changes.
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
