import { navigatorScreens as screens } from "@/core/constants";
import { KvoLogger } from "@/core/log";
import { useStore } from "@/core/store";
import type { CourseDetails } from "@/courses";
import { navigate } from "@/navigation";
import { type CourseMoreCallbacks, CourseMoreView, useReviewLinks } from "@/product";
import { constructMoreViewData, moreViewNames } from "./moreViewData";

const open = (route: string, params: object) => navigate(route, { ...params, navigationId: Date.now() });
const note = (press: string) => KvoLogger.info("MoreView", `${press}()`, "function called");
const named = ({ courseId, courseTitle: title }: CourseDetails) => ({ courseId, title });

const ways: Omit<CourseMoreCallbacks, keyof ReturnType<typeof useReviewLinks>> = {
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

/** What else belongs to the course. */
export function MoreTab() {
  const reviewLinks = useReviewLinks();
  const data = constructMoreViewData(useStore(...moreViewNames));
  return <CourseMoreView data={data} callbacks={{ ...ways, ...reviewLinks }} />;
}
