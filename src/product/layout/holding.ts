import type { CourseAccessData } from "../page/model";

/** Whether the learner has full access to the product: by buying it, or by enrolling in a free product. */
export const isFullyHeld = ({
  isCourseEnrolled,
  isCourseFree,
  isCoursePurchased,
}: CourseAccessData): boolean => (isCourseEnrolled && isCourseFree) || isCoursePurchased;

/** Whether the learner is enrolled or has bought the product. An expired trial doesn't count. */
export const hasAccess = ({ isCourseEnrolled, isCoursePurchased }: CourseAccessData): boolean =>
  isCourseEnrolled || isCoursePurchased;
