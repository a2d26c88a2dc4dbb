import { useMemo } from "react";
import { useAppStore } from "@/core/store";
import { isEnrollmentStateFreeOrPurchased } from "@/courses";
import { navigateToAddReview, navigateToCourseReview } from "./navigation";

/** The ways from the product in view to what learners say about it. */
export function useReviewLinks() {
  const app = useAppStore();
  return useMemo(() => {
    const inView = () => ({ courseId: app.selectCurrentCourseId(), bundleId: app.selectCurrentBundleId() });
    return {
      goToCourseReview: () => {
        const state = app.selectCurrentCourseDetails()?.enrollmentState;
        navigateToCourseReview(inView(), false, isEnrollmentStateFreeOrPurchased(state));
      },
      onHandleAddReview: (stars: number | null) => navigateToAddReview(inView(), stars),
      onEditReview: (_productId: number, review: unknown) => navigateToAddReview(inView(), review),
    };
  }, [app]);
}
