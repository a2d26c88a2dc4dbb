/*
 * Builds the handlers that lead from a page to the review screens. The course and bundle ids are
 * read from the store when a handler runs, not when it is built, so the memoised handlers still
 * follow a change of the current course.
 */
import { useMemo } from "react";
import { type AppStore, useAppStore } from "@/core/store";
import { isEnrollmentStateFreeOrPurchased } from "@/courses";
import { navigateToAddReview, navigateToCourseReview } from "./navigation";

export function reviewLinks(app: AppStore) {
  const inView = () => ({ courseId: app.selectCurrentCourseId(), bundleId: app.selectCurrentBundleId() });
  return {
    goToCourseReview: () => {
      const course = app.selectCurrentCourseDetails();
      const isBought = course ? isEnrollmentStateFreeOrPurchased(course.enrollmentState) : false;
      navigateToCourseReview(inView(), false, isBought);
    },
    onHandleAddReview: (stars: number | null) => navigateToAddReview(inView(), stars),
    onEditReview: (_productId: number, review: unknown) => navigateToAddReview(inView(), review),
  };
}

export function useReviewLinks() {
  const app = useAppStore();
  return useMemo(() => reviewLinks(app), [app]);
}
