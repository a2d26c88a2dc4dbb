import type { AppStore } from "@/core/store";
import { encodeServerData } from "@/core/utils";
import { reviewsRecordsPerPage } from "@/courses";
import type { Refusal } from "@/ui-mobile/calls";

export type Written = [
  userName: string | null,
  reviewId: number | undefined,
  comment: string,
  rating: string | number,
];

/**
 * Error if the id of the product or of the review is missing. No request is sent then. Without a product, the
 * server would treat the review as a review of the school.
 */
export const noProduct: Refusal = { message: "" };

export const draftOf = (course_id: number, [userName, , comment, rating]: Written) => ({
  course_id,
  userName: userName ?? "",
  comment,
  rating: String(rating),
});

/** Deletes the learner's review. Resolves to the error if the server rejects the request. */
export async function deleteReview(
  app: AppStore,
  productId: number,
  written: Written,
): Promise<Refusal | undefined> {
  const [userName, reviewId, comment] = written;
  if (!reviewId) return noProduct;
  const draft = { ...draftOf(productId, written), comment: encodeServerData(comment), reviewId };
  const refusal = await app.doDeleteReview(draft);
  // The list is only fetched after the deletion. An earlier response would still contain the review.
  if (!refusal)
    void app.doFetchReviews(productId, 1, reviewsRecordsPerPage, userName, app.selectSharedUserId());
  return refusal ?? undefined;
}
