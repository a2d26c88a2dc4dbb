/*
 * Opens lessons of the current course by putting a request into the app's store. A neighbouring
 * lesson is first searched for by a function of `lessonWalk`, on a snapshot of the course taken at
 * the time of the call, and then takes the same path through `openLesson` as a lesson that was
 * chosen directly.
 */
import { useMemo } from "react";
import { SequentialPath } from "@/core/enums";
import { type AppStore, useAppStore } from "@/core/store";
import type { AccessingLessonRequest } from "@/courses";
import {
  lessonToDoFirst,
  nextLesson,
  type Place,
  previousLesson,
  previousUnit,
  type Walk,
} from "./lessonWalk";

function lessonNavigation(app: AppStore) {
  // The enrollment state of the course takes precedence. The learner's general state is used only
  // if the course has none.
  const walk = (): Walk => ({
    sections: app.selectCurrentCourseSections(),
    lessons: app.selectCurrentCourseLessons(),
    isSequential: Boolean(app.selectCurrentCourseDetails()?.isSequentialPathEnabled),
    enrollmentState: app.selectCurrentCourseDetails()?.enrollmentState ?? app.selectUserEnrollmentState(),
  });

  const openLesson = (place: Place, more: Partial<AccessingLessonRequest> = {}) => {
    const courseId = app.selectCurrentCourseId();
    // `more` is spread last, so its values win over the defaults and over `place`.
    const request = { courseId, autoScrollLessonTs: Date.now(), ...place, ...more };
    app.doSetCurrentAccessingLesson(request, place.lessonId);
  };
  /** Asks the server whether the learner can open this lesson of a sequential course. */
  const unlockLesson = (place: Place, start: Partial<AccessingLessonRequest>) => {
    // Without a path type of its own, a course is treated as one that is unlocked lesson by
    // lesson.
    const pathType = app.selectCurrentCourseDetails()?.learningPathType ?? SequentialPath.LESSON;
    const sequentialPathData = previousUnit(walk(), pathType, place.lessonId);
    openLesson(place, { ...start, sequentialPathEnabled: true, sequentialPathData });
  };
  const go = (name: string, find: typeof nextLesson, lessonId: number) => {
    const around = walk();
    // Missing sections are only logged. The search still runs, so it has to cope with an empty
    // list.
    if (!around.sections.sectionIds.length) console.log(`${name} : invalid currentCourseSections`);
    const place = find(around, lessonId);
    // If the search finds nothing, the current lesson stays open.
    if (place) openLesson(place);
  };
  return {
    openLesson,
    unlockLesson,
    goToLessonToDoFirst: (lessonId: number) => go("goToLessonToDoFirst", lessonToDoFirst, lessonId),
    onGoToNextLesson: (lessonId: number) => go("onGoToNextLesson", nextLesson, lessonId),
    onGoToPrevLesson: (lessonId: number) => go("onGoToPrevLesson", previousLesson, lessonId),
  };
}

/** Functions that open another lesson. They read the current state of the course when they are called. */
export function useLessonNavigation() {
  const app = useAppStore();
  return useMemo(() => lessonNavigation(app), [app]);
}
