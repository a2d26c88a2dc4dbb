import { navigatorScreens } from "@/core/constants";
import { navigate } from "@/navigation";

/**
 * The product that reviews are about. A course outside of a bundle has the `bundleId` 0, and a bundle's own page
 * has the `courseId` 0.
 */
export interface ReviewedProduct {
  courseId: number;
  bundleId: number;
}

export const navigateToCourseReview = (product: ReviewedProduct, flag: boolean, isBought: boolean): void =>
  navigate(navigatorScreens.COURSE_REVIEW, { ...product, flag, isBought });

/** `reviewData` is the number of stars that the learner has pressed, or the review that is edited. */
export const navigateToAddReview = (product: ReviewedProduct, reviewData?: unknown): void =>
  navigate(navigatorScreens.ADD_REVIEW, { ...product, reviewData });

/** `id` must be 0, which stands for the school. Without it, the form would review the last opened product. */
export const navigateToAddSchoolReview = (id: number): void => navigate(navigatorScreens.ADD_REVIEW, { id });
