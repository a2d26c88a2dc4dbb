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

/** A review without a product would be one of the school. */
export const noProduct: Refusal = { message: "" };

export const draftOf = (course_id: number, [userName, , comment, rating]: Written) => ({
  course_id,
  userName: userName ?? "",
  comment,
  rating: String(rating),
});

/** Takes a learner's review back. Ends in nothing, or in why the platform refused. */
export async function deleteReview(
  app: AppStore,
  productId: number,
  written: Written,
): Promise<Refusal | undefined> {
  const [userName, reviewId, comment] = written;
  if (!reviewId) return noProduct;
  const draft = { ...draftOf(productId, written), comment: encodeServerData(comment), reviewId };
  const refusal = await app.doDeleteReview(draft);
  // Asked for any earlier, the list would still hold the review.
  if (!refusal)
    void app.doFetchReviews(productId, 1, reviewsRecordsPerPage, userName, app.selectSharedUserId());
  return refusal ?? undefined;
}
