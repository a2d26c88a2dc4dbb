/*
 * Collects the data of a support ticket from the store and the slide. Selectors are read when the
 * function is called, so call it while the affected lesson is still the current one.
 */
import type { AppStore } from "@/core/store";
import type { SlideInfo } from "../core";

const ISSUE = "TroubleShoot: Player Issue";

/** Data for a support ticket about a slide that doesn't play. */
export function playerTicket(app: AppStore, slide: SlideInfo) {
  // The slide's fields are spread after `course`, so a slide field of that name would replace it.
  return {
    userName: app.selectSharedUserName(),
    email: app.selectSharedUserEmail(),
    mobileNum: app.selectSharedUserMobileNum(),
    userId: app.selectSharedUserId(),
    srcDetails: { course: app.selectCurrentCourseSeoTitle(), ...slide },
    issueDescription: ISSUE,
    issueTitle: ISSUE,
    isPlayerIssue: true,
    lessonDetails: {
      courseTitle: app.selectCurrentCourseTitle(),
      lessonTitle: app.selectCurrentLessonTitle(),
      lessonId: app.selectCurrentLessonId(),
      sectionId: app.selectCurrentCourseSectionId(),
      courseId: app.selectCurrentCourseId(),
      bundleId: app.selectCurrentBundleId(),
    },
  };
}
