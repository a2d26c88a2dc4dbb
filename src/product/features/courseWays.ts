import { navigatorScreens as screens } from "@/core/constants";
import { KvoLogger } from "@/core/log";
import type { CourseDetails } from "@/courses";
import { navigate } from "@/navigation";
import type { CourseMoreCallbacks } from "./CourseMoreView";

const open = (route: string, params: object) => navigate(route, { ...params, navigationId: Date.now() });
const note = (press: string) => KvoLogger.info("MoreView", `${press}()`, "function called");
const named = ({ courseId, courseTitle: title }: CourseDetails) => ({ courseId, title });

/** The ways from a course to what belongs to it besides its lessons and reviews. */
export const courseWays: Omit<
  CourseMoreCallbacks,
  "goToCourseReview" | "onHandleAddReview" | "onEditReview"
> = {
  onHandleFaq: (course) => {
    note("onHandleFaq");
    open(screens.FAQ, named(course));
  },
  onHandleCertificate: (course) => {
    note("onHandleCertificate");
    open(screens.CERTIFICATES, named(course));
  },
  onHandleDiscussion: ({ signedUrlAuthToken: courseUploadToken, courseId }) => {
    note("onHandleDiscussion");
    open(screens.DISCUSSION, { courseUploadToken, courseId });
  },
  onHandleNote: ({ courseId }) => {
    note("onHandleNote");
    open(screens.NOTES, { courseId });
  },
  onHandleAttachment: ({ courseId, courseSeoTitle }, bundle) =>
    open(screens.ATTACHMENTS, { courseId, courseSeoTitle, bundleId: bundle?.courseId }),
};
