/*
 * Turns raw store values into the data for the course details view and the list of recently added
 * lessons. `moreViewNames` lists the selectors to read, and its literal types also determine which
 * values `constructMoreViewData` accepts. The function is pure and tolerates missing values.
 */
import { fetchStatus } from "@/core/constants";
import { CourseType, EnrollmentState } from "@/core/enums";
import type { Connected } from "@/core/store";

const { IN_PROGRESS, FAILED } = fetchStatus;
/**
 * The element type includes undefined so that `includes` accepts an enrollment state that is
 * missing.
 */
const ownStates: (number | undefined)[] = [EnrollmentState.PURCHASED, EnrollmentState.ENROLLED];

export const moreViewNames = [
  "selectCurrentCourseDetails",
  "selectCurrentBundleDetails",
  "selectCurrentLessonId",
  "selectUserEnrollmentState",
  "selectSharedIsUserLoggedIn",
  "selectCurrentCourseTotalAllocatedTime",
  "selectCurrentAuthorData",
  "selectCurrentReviewData",
  "selectRecentlyAddedLessonsData",
  "selectRecentlyAddedLessonsDataFetchStatus",
  "selectRecentlyAddedLessonsDataError",
] as const;

export function constructMoreViewData(store: Partial<Connected<(typeof moreViewNames)[number]>>) {
  const { currentCourseDetails: course, currentBundleDetails: bundle } = store;
  const { currentAuthorData: authors, currentReviewData: reviews } = store;
  // The course decides the type if it is present, otherwise the bundle does. A lone bundle is thus
  // returned as `courseData`, whereas a course of type bundle without bundle details yields null.
  const isBundle = (course ?? bundle)?.courseType === CourseType.BUNDLE;
  // Missing reviews count as failed or empty, but missing authors set neither of their two flags.
  return {
    courseData: (isBundle ? bundle : course) ?? null,
    bundleData: bundle,
    currentLessonId: store.currentLessonId,
    isUserEnrolledOrPurchased: ownStates.includes(store.userEnrollmentState),
    isCoursePurchased: store.userEnrollmentState === EnrollmentState.PURCHASED,
    sharedIsUserLoggedIn: Boolean(store.sharedIsUserLoggedIn),
    courseTotalAllocatedTime: store.currentCourseTotalAllocatedTime,
    authorData: authors,
    isAuthorDetailsfetchInProgress: authors?.fetchStatus === IN_PROGRESS,
    isAuthorDetailsFetchFailed: authors?.fetchStatus === FAILED,
    courseReviewData: reviews,
    isCourseReviewDataFetchInProgress: reviews?.fetchStatus === IN_PROGRESS,
    isCourseReviewFetchFailedOrEmptyData: !reviews || reviews.fetchStatus === FAILED,
    recentlyAddedLessonsData: store.recentlyAddedLessonsData ?? [],
    recentlyAddedLessonsDataFetchStatus: store.recentlyAddedLessonsDataFetchStatus || null,
    recentlyAddedLessonsDataError: store.recentlyAddedLessonsDataError ?? null,
  };
}
