import { fetchStatus } from "@/core/constants";
import type { CourseDetails } from "@/courses";
import type { ProductPageData } from "./model";

const { SUCCESS, IN_PROGRESS } = fetchStatus;

/** Loaded details stay visible during a new fetch, unless they are stale, for example after a purchase. */
const isKnown = (product: CourseDetails | null) => Boolean(product && !product.isDirtyData);

/**
 * Whether the page has the data that it shows. While a course of a bundle is loading, the bundle's data isn't
 * enough, because the page would look like the bundle's page.
 */
export function isLoaded({ bundleFetchStatus, courseFetchStatus, courseData }: ProductPageData): boolean {
  const { courseDetails, bundleDetails } = courseData;
  if (courseFetchStatus === IN_PROGRESS && !courseDetails) return false;
  return (
    [bundleFetchStatus, courseFetchStatus].includes(SUCCESS) ||
    isKnown(courseDetails) ||
    isKnown(bundleDetails)
  );
}
