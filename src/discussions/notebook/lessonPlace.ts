import type { AppStore } from "@/core/store";
import type { LessonsType } from "@/ui-mobile/enums";
import type { LessonPosition } from "./position";

/**
 * What a question or a note in a lesson is about. It is taken when the first word is written: by the time the text is sent
 * the film has gone on, and another lesson may be in view.
 */
export interface LessonPlace {
  lessonId: number;
  sectionId: number;
  title: string | null;
  lessonType?: LessonsType;
  position: LessonPosition;
}

export function placeInView(app: AppStore, getCurrentPosition: () => LessonPosition): LessonPlace {
  return {
    lessonId: app.selectCurrentLessonId(),
    sectionId: app.selectCurrentCourseSectionId(),
    title: app.selectCurrentLessonTitle(),
    lessonType: app.selectCurrentLessonDetails()?.lessonType,
    position: getCurrentPosition(),
  };
}
