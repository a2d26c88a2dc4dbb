import { CourseType, PLACE_HOLDER_COURSE_ID } from "@/core/enums";
import type { ProductViewProps } from "./model";

/** Whose screen a page shows: the course's where one is open, be it in a bundle, else the bundle's. */
export function kindInView({ data, callbacks }: Pick<ProductViewProps, "data" | "callbacks">): CourseType {
  const { courseDetails, bundleDetails } = data.courseData;
  const idOf = (name: "courseId" | "bundleId") => Number(callbacks.getNavigationParams(name)) || 0;
  const courseId = idOf("courseId");
  // A page that was opened by its product's name has no id of the bundle.
  const bundleId = courseId === PLACE_HOLDER_COURSE_ID ? (bundleDetails?.courseId ?? 0) : idOf("bundleId");
  if (courseId && courseDetails) return courseDetails.courseType;
  if (bundleId && bundleDetails) return bundleDetails.courseType;
  const named = courseId || bundleId ? undefined : (courseDetails ?? bundleDetails);
  return named?.courseType ?? CourseType.INVALID;
}
