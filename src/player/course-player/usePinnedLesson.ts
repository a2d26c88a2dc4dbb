import { useEffect } from "react";
import { navigatorScreens } from "@/core/constants";
import { useAppStore, useStore } from "@/core/store";

/**
 * Stores the current lesson when the details page of the course opens over the player. Without this, the player would
 * lose its current lesson if the learner had opened the course without choosing a lesson.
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
