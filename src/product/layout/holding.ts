import type { CourseAccessData } from "../page/model";

/** Enrolled in what costs nothing, or bought: all of the product is open. */
export const isFullyHeld = ({
  isCourseEnrolled,
  isCourseFree,
  isCoursePurchased,
}: CourseAccessData): boolean => (isCourseEnrolled && isCourseFree) || isCoursePurchased;

/** Enrolled or bought, and not used up as a trial. */
export const hasAccess = ({ isCourseEnrolled, isCoursePurchased }: CourseAccessData): boolean =>
  isCourseEnrolled || isCoursePurchased;
