import type { CourseAccessData } from "../page/model";

/** Enrolled in what costs nothing, or bought, and not over: all of the product is open. */
export const isFullyHeld = ({
  isCourseEnrolled,
  isCourseFree,
  isCoursePurchased,
  isCourseExpired,
}: CourseAccessData): boolean =>
  !isCourseExpired && ((isCourseEnrolled && isCourseFree) || isCoursePurchased);
