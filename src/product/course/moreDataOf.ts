/*
 * Reshapes the page data into the flat form that the "more" tab takes. Fetch states become
 * separate flags for loading and failure, so the view needs no knowledge of the status values.
 */
import { fetchStatus } from "@/core/constants";
import type { CourseMoreData } from "../features/CourseMoreView";
import type { ProductPageData } from "../page/model";

const { IN_PROGRESS, FAILED } = fetchStatus;

/** Data for the tab that shows everything about a course except its lessons. */
export function moreDataOf(data: ProductPageData): CourseMoreData {
  const { courseData, courseAccessData: access, courseReviewData: reviews } = data;
  // Missing reviews count as failed or empty even while they are being fetched. Both review flags
  // can therefore be true at once, and a reader has to look at the loading flag first.
  return {
    courseData: courseData.courseDetails,
    bundleData: courseData.bundleDetails,
    isUserEnrolledOrPurchased: access.isCoursePurchased || access.isCourseEnrolled,
    isCoursePurchased: access.isCoursePurchased,
    courseTotalAllocatedTime: courseData.courseTotalAllocatedTime,
    sharedIsUserLoggedIn: data.sharedIsUserLoggedIn,
    authorData: data.authorData,
    isAuthorDetailsfetchInProgress: data.authorDataFetchStatus === IN_PROGRESS,
    isAuthorDetailsFetchFailed: data.authorDataFetchStatus === FAILED,
    courseReviewData: reviews,
    isCourseReviewDataFetchInProgress: data.reviewDataFetchStatus === IN_PROGRESS,
    isCourseReviewFetchFailedOrEmptyData: !reviews || data.reviewDataFetchStatus === FAILED,
  };
}
