import { useAppStore } from "@/core/store";
import type { AccessingLessonRequest } from "@/courses";
import { nextLesson, type Place, previousLesson, previousUnit, type Walk } from "./lessonWalk";

/** Leads from lesson to lesson. The newest state of the course decides, whatever is drawn. */
export function useLessonNavigation() {
  const app = useAppStore();
  const walk = (): Walk => ({
    sections: app.selectCurrentCourseSections(),
    lessons: app.selectCurrentCourseLessons(),
    isSequential: Boolean(app.selectCurrentCourseDetails()?.isSequentialPathEnabled),
    enrollmentState: app.selectCurrentCourseDetails()?.enrollmentState ?? app.selectUserEnrollmentState(),
  });

  /** Opens a lesson, and in courses that open step by step asks first whether it is open. */
  const openLesson = (place: Place, start: Partial<AccessingLessonRequest> = {}) => {
    const course = app.selectCurrentCourseDetails();
    const sequentialPathData = course?.isSequentialPathEnabled
      ? previousUnit(walk(), course.learningPathType, place.lessonId)
      : undefined;
    app.doSetCurrentAccessingLesson(
      {
        courseId: app.selectCurrentCourseId(),
        autoScrollLessonTs: Date.now(),
        ...place,
        ...(sequentialPathData && { sequentialPathEnabled: true, sequentialPathData }),
        ...start,
      },
      place.lessonId,
    );
  };
  const go = (name: string, find: typeof nextLesson, lessonId: number) => {
    const around = walk();
    if (!around.sections.sectionIds.length) console.log(`${name} : invalid currentCourseSections`);
    const place = find(around, lessonId);
    if (place) openLesson(place);
  };
  return {
    openLesson,
    onGoToNextLesson: (lessonId: number) => go("onGoToNextLesson", nextLesson, lessonId),
    onGoToPrevLesson: (lessonId: number) => go("onGoToPrevLesson", previousLesson, lessonId),
  };
}
