import type { CourseDetails, Lesson } from "@/courses";
import type { ProductPageCallbacks } from "../page/model";

/** Plays lessons of a course that stands in a post. */
export const lessonOpener =
  ({ courseSeoTitle, courseId, courseType }: CourseDetails, callbacks: ProductPageCallbacks) =>
  ({ id, sectionId }: Lesson): void =>
    callbacks.goToEmbedLessonPlayer(courseSeoTitle ?? "", courseId, id, sectionId, courseType);
