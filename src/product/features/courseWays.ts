/*
 * Maps the feature links of a course to navigation calls. Each function picks the few fields that
 * its screen needs as parameters instead of passing on the whole course. The functions keep no
 * state, so one shared object serves all pages.
 */
import { navigatorScreens as screens } from "@/core/constants";
import { KvoLogger } from "@/core/log";
import type { CourseDetails } from "@/courses";
import { navigate } from "@/navigation";
import type { CourseMoreCallbacks } from "./CourseMoreView";

/**
 * Writes the name of the pressed function to the log, for example `onHandleFaq()`.
 */
const note = (press: string) => KvoLogger.info("MoreView", `${press}()`, "function called");
/**
 * Parameters for the screens that take the course's title, which they expect under the name
 * `title`.
 */
const named = ({ courseId, courseTitle: title }: CourseDetails) => ({ courseId, title });

/** Functions that open a course's features, except its lessons and reviews. */
export const courseWays: Omit<
  CourseMoreCallbacks,
  "goToCourseReview" | "onHandleAddReview" | "onEditReview"
> = {
  onHandleFaq: (course) => {
    note("onHandleFaq");
    navigate(screens.FAQ, named(course));
  },
  onHandleCertificate: (course) => {
    note("onHandleCertificate");
    navigate(screens.CERTIFICATES, named(course));
  },
  // The course's signed URL token goes to the discussion screen under the name
  // `courseUploadToken`.
  onHandleDiscussion: ({ signedUrlAuthToken: courseUploadToken, courseId }) => {
    note("onHandleDiscussion");
    navigate(screens.DISCUSSION, { courseUploadToken, courseId });
  },
  onHandleNote: ({ courseId }) => {
    note("onHandleNote");
    navigate(screens.NOTES, { courseId });
  },
  // `bundleId` is undefined if the course wasn't opened from a bundle.
  onHandleAttachment: ({ courseId, courseSeoTitle }, bundle) =>
    navigate(screens.ATTACHMENTS, { courseId, courseSeoTitle, bundleId: bundle?.courseId }),
};
