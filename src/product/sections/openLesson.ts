import type { CourseDetails, Lesson } from "@/courses";
import type { ProductPageCallbacks } from "../page/model";

/** Returns a function that plays a lesson of a course that is embedded in a newsfeed post. */
export const lessonOpener =
  ({ courseSeoTitle, courseId, courseType }: CourseDetails, callbacks: ProductPageCallbacks) =>
  ({ id, sectionId }: Lesson): void =>
    callbacks.goToEmbedLessonPlayer(courseSeoTitle ?? "", courseId, id, sectionId, courseType);
