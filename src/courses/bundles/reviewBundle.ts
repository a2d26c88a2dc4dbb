import { type Bundle, fetchNothing, refuse, type Sent, stateBundle } from "@/core/store";
import type { ReviewDraft, SetReviewDetails } from "../models/reviews";

declare global {
  interface StoreStates {
    reviewBundle: { reviewDetails: Record<number, SetReviewDetails> };
  }
  interface StoreSelectors {
    /** Of the product in view. */
    selectCurrentReviewData: SetReviewDetails | null;
    selectSchoolReviewData: SetReviewDetails | undefined;
  }
  interface StoreActions {
    /** `courseId` 0 stands for the school. */
    doFetchReviews(
      courseId: number,
      page: number,
      pageSize: number,
      userName: string | null,
      userId: number,
      userProfilePhoto?: string | null,
      sendsUserId?: boolean,
    ): Promise<void>;
    doFetchMoreReviews(courseId: number, page: number, pageSize: number, userId?: number): Promise<void>;
    doAddReviews(review: ReviewDraft): Sent;
    doUpdateReviews(review: ReviewDraft & { reviewId: number }): Sent;
    doDeleteReview(review: Omit<ReviewDraft, "userName"> & { reviewId: number }): Sent;
  }
}

/** Reviews of courses and of the school. */
export const reviewBundle: Bundle = {
  ...stateBundle("reviewBundle", { reviewDetails: {} }),
  selectCurrentReviewData: () => null,
  selectSchoolReviewData: (state) => state.reviewBundle.reviewDetails[0],
  doFetchReviews: fetchNothing,
  doFetchMoreReviews: fetchNothing,
  doAddReviews: refuse,
  doUpdateReviews: refuse,
  doDeleteReview: refuse,
};
