import { navigatorScreens } from "@/core/constants";
import { navigate } from "@/navigation";

/** What reviews are about. A product studied on its own has no bundle, a bundle's own page no course. */
export interface ReviewedProduct {
  courseId: number;
  bundleId: number;
}

const visit = (route: string, params: object) => navigate(route, { ...params, navigationId: Date.now() });

export const navigateToCourseReview = (product: ReviewedProduct, flag: boolean, isBought: boolean): void =>
  visit(navigatorScreens.COURSE_REVIEW, { ...product, flag, isBought });

/** With the number of stars that was pressed on the way, or the review that is to be changed. */
export const navigateToAddReview = (product: ReviewedProduct, reviewData?: unknown): void =>
  visit(navigatorScreens.ADD_REVIEW, { ...product, reviewData });

/** The school's own reviews have the id 0, whatever product was opened before. */
export const navigateToAddSchoolReview = (id: number): void => visit(navigatorScreens.ADD_REVIEW, { id });
