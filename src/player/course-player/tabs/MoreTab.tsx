import { fetchStatus, navigatorScreens as screens } from "@/core/constants";
import { KvoLogger } from "@/core/log";
import { useStore } from "@/core/store";
import type { CourseDetails } from "@/courses";
import { navigate } from "@/navigation";
import { type CourseMoreCallbacks, CourseMoreView, useReviewLinks } from "@/product";
import { CourseType, EnrollmentState } from "@/ui-mobile/enums";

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

const ownStates: number[] = [EnrollmentState.PURCHASED, EnrollmentState.ENROLLED];

/** What else belongs to the course. */
export function MoreTab() {
  const reviewLinks = useReviewLinks();
  const store = useStore(
    "selectCurrentCourseDetails",
    "selectCurrentBundleDetails",
    "selectCurrentLessonId",
    "selectUserEnrollmentState",
    "selectSharedIsUserLoggedIn",
    "selectCurrentCourseTotalAllocatedTime",
    "selectCurrentAuthorData",
    "selectCurrentReviewData",
  );
  const { currentCourseDetails: course, currentBundleDetails: bundle } = store;
  const { currentAuthorData: authors, currentReviewData: reviews } = store;
  const isBundle = (course ?? bundle)?.courseType === CourseType.BUNDLE;
  return (
    <CourseMoreView
      data={{
        courseData: isBundle ? bundle : course,
        bundleData: bundle,
        currentLessonId: store.currentLessonId,
        isUserEnrolledOrPurchased: ownStates.includes(store.userEnrollmentState),
        sharedIsUserLoggedIn: Boolean(store.sharedIsUserLoggedIn),
        isCoursePurchased: store.userEnrollmentState === EnrollmentState.PURCHASED,
        courseTotalAllocatedTime: store.currentCourseTotalAllocatedTime,
        authorData: authors,
        isAuthorDetailsfetchInProgress: authors?.fetchStatus === fetchStatus.IN_PROGRESS,
        isAuthorDetailsFetchFailed: authors?.fetchStatus === fetchStatus.FAILED,
        courseReviewData: reviews,
        isCourseReviewDataFetchInProgress: reviews?.fetchStatus === fetchStatus.IN_PROGRESS,
        isCourseReviewFetchFailedOrEmptyData: !reviews || reviews.fetchStatus === fetchStatus.FAILED,
      }}
      callbacks={{ ...ways, ...reviewLinks }}
    />
  );
}
