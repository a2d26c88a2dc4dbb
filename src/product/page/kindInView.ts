import { CourseType, PLACE_HOLDER_COURSE_ID } from "@/core/enums";
import type { ProductViewProps } from "./model";

/**
 * Returns the kind of product that the page shows. For a course in a bundle, this is the kind of the course, not of the
 * bundle.
 */
export function kindInView({ data, callbacks }: Pick<ProductViewProps, "data" | "callbacks">): CourseType {
  const { courseDetails, bundleDetails } = data.courseData;
  const idOf = (name: "courseId" | "bundleId") => Number(callbacks.getNavigationParams(name)) || 0;
  const courseId = idOf("courseId");
  // The route of a page that was opened by the product's name doesn't contain the bundle's id.
  const bundleId = courseId === PLACE_HOLDER_COURSE_ID ? (bundleDetails?.courseId ?? 0) : idOf("bundleId");
  if (courseId && courseDetails) return courseDetails.courseType;
  if (bundleId && bundleDetails) return bundleDetails.courseType;
  const named = courseId || bundleId ? undefined : (courseDetails ?? bundleDetails);
  return named?.courseType ?? CourseType.INVALID;
}
