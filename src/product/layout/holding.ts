import type { CourseAccessData } from "../page/model";

/** Enrolled in what costs nothing, or bought: all of the product is open. */
export const isFullyHeld = ({
  isCourseEnrolled,
  isCourseFree,
  isCoursePurchased,
}: CourseAccessData): boolean => (isCourseEnrolled && isCourseFree) || isCoursePurchased;
