import { navigatorScreens } from "@/core/constants";
import { navigate } from "@/navigation";

/** What reviews are about. A product studied on its own has no bundle, a bundle's own page no course. */
export interface ReviewedProduct {
  courseId: number;
  bundleId: number;
}

export const navigateToCourseReview = (product: ReviewedProduct, flag: boolean, isBought: boolean): void =>
  navigate(navigatorScreens.COURSE_REVIEW, { ...product, flag, isBought });

/** With the number of stars that was pressed on the way, or the review that is to be changed. */
export const navigateToAddReview = (product: ReviewedProduct, reviewData?: unknown): void =>
  navigate(navigatorScreens.ADD_REVIEW, { ...product, reviewData });

/** The school's own reviews have the id 0, whatever product was opened before. */
export const navigateToAddSchoolReview = (id: number): void => navigate(navigatorScreens.ADD_REVIEW, { id });
