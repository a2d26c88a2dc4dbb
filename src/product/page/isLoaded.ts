import { fetchStatus } from "@/core/constants";
import type { CourseDetails } from "@/courses";
import type { ProductPageData } from "./model";

const { SUCCESS, IN_PROGRESS } = fetchStatus;

/** What is known of a product stays in view while it is fetched again, unless the learner has got it meanwhile. */
const isKnown = (product: CourseDetails | null) => Boolean(product && !product.isDirtyData);

/** Whether a page has what it tells about. The bundle around a course alone would show as the page of the bundle. */
export function isLoaded({ bundleFetchStatus, courseFetchStatus, courseData }: ProductPageData): boolean {
  const { courseDetails, bundleDetails } = courseData;
  if (courseFetchStatus === IN_PROGRESS && !courseDetails) return false;
  return (
    [bundleFetchStatus, courseFetchStatus].includes(SUCCESS) ||
    isKnown(courseDetails) ||
    isKnown(bundleDetails)
  );
}
