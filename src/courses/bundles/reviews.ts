import { fetchStatus } from "@/core/constants";
import type { Action } from "@/core/store";
import { safeDecodeURIComponent } from "@/core/utils";
import { reviewApiAtions as actions } from "../constants";
import type { RatingShares, SetReviewDetails, SetReviewsData } from "../models/reviews";

type Answer = Action["response"];
type Reviews = Record<number, SetReviewDetails>;

/** Half stars count with the next whole one. The views show the shares in this order. */
const steps: Record<keyof RatingShares, [string, string]> = {
  five: ["4.5", "5.0"],
  four: ["3.5", "4.0"],
  three: ["2.5", "3.0"],
  two: ["1.5", "2.0"],
  one: ["0.5", "1.0"],
};

/** How many rated, and how many percent of them gave each number of stars. */
export function ratingShares(ratings?: Record<string, number> | null) {
  const counts = Object.entries(steps).map(
    ([stars, halves]) => [stars, halves.reduce((sum, half) => sum + (ratings?.[half] || 0), 0)] as const,
  );
  const total = counts.reduce((sum, [, count]) => sum + count, 0);
  const shares = counts.map(([stars, count]) => [stars, count ? Math.round((count / total) * 100) : 0]);
  return { total, shares: Object.fromEntries(shares) as RatingShares };
}

const toReview = (review: Answer, more: Partial<SetReviewsData>): SetReviewsData => ({
  reviewId: review.id,
  createdAt: review.created_at,
  comment: safeDecodeURIComponent(review.comment ?? ""),
  rating: review.rating,
  userName: review.user?.name ?? "",
  approvedStatus: 1,
  ...more,
});

/** The learner's own review comes apart from the others. */
const othersIn = ({ reviews }: Answer, userId: number | undefined, hasPhotos: boolean): SetReviewsData[] =>
  ((reviews ?? []) as Answer[])
    .filter(({ user_id }) => user_id !== userId)
    .map((one) => toReview(one, hasPhotos ? { profilePhoto: one.user?.profile_photo_file_name } : {}));

const pageOf = ({ summary }: Answer) => ({
  currentPage: summary.page_number,
  totalMatchedPages: summary.total_matched_pages,
  totalMatchedRecords: summary.total_matched_records,
  fetchStatus: fetchStatus.SUCCESS,
  error: null,
  lastFetchTime: Date.now(),
});

function firstPage({ response, userId, userName, userProfilePhoto }: Action): SetReviewDetails {
  const { my_review } = response;
  const { shares, total } = ratingShares(response.ratings);
  const own = my_review && {
    userName,
    profilePhoto: userProfilePhoto,
    approvedStatus: my_review.approve_status,
  };
  return {
    ...pageOf(response),
    allReviews: [...(own ? [toReview(my_review, own)] : []), ...othersIn(response, userId, true)],
    ratings: shares,
    noOfUsersRated: total,
    isCurrentUserReviewed: Boolean(my_review),
  };
}

/** How many are known beside one. A review that waits for the school counts nowhere. */
const countWithout = (held: SetReviewDetails | undefined, id: number): number | undefined => {
  const isCounted = held?.allReviews?.some(
    ({ reviewId, approvedStatus }) => reviewId === id && approvedStatus,
  );
  return isCounted ? (held?.totalMatchedRecords ?? 1) - 1 : held?.totalMatchedRecords;
};

/** The learner's own review stands first, and waits for the school. */
function withOwn(held: SetReviewDetails | undefined, { response, userName }: Action): SetReviewDetails {
  const before = held?.allReviews?.find(({ reviewId }) => reviewId === response.id);
  const own = { ...before, ...toReview(response, { userName, approvedStatus: 0 }) };
  const others = (held?.allReviews ?? []).filter((review) => review !== before);
  return {
    ...held,
    allReviews: [own, ...others],
    totalMatchedRecords: countWithout(held, own.reviewId),
    fetchStatus: fetchStatus.SUCCESS,
    error: null,
    isCurrentUserReviewed: true,
  };
}

export function reduceReviews(all: Reviews, action: Action): Reviews {
  const { courseId } = action;
  const held = all[courseId];
  const set = (record: SetReviewDetails): Reviews => ({ ...all, [courseId]: record });
  switch (action.type) {
    case actions.REVIEW_API_REQUEST:
      return set({ ...held, fetchStatus: fetchStatus.IN_PROGRESS });
    case actions.REVIEW_API_SUCCESS:
      return { [courseId]: firstPage(action) };
    case actions.FETCH_MORE_REVIEW_API_SUCCESS: {
      const reviews = held?.allReviews ?? [];
      const ids = new Set(reviews.map(({ reviewId }) => reviewId));
      // Those that moved on to this page since the last one came are there already.
      const more = othersIn(action.response, action.userId, false).filter(
        ({ reviewId }) => !ids.has(reviewId),
      );
      return set({ ...held, ...pageOf(action.response), allReviews: [...reviews, ...more] });
    }
    case actions.REVIEW_API_FAILURE:
      return set({ ...held, fetchStatus: fetchStatus.FAILED, error: action.error });
    case actions.ADD_REVIEW_API:
    case actions.UPDATE_REVIEW_API:
      return set(withOwn(held, action));
    case actions.DELETE_REVIEW_API:
      return set({
        ...held,
        allReviews: held?.allReviews?.filter(({ reviewId }) => reviewId !== action.reviewId),
        totalMatchedRecords: countWithout(held, action.reviewId),
        isCurrentUserReviewed: false,
        fetchStatus: fetchStatus.SUCCESS,
      });
    default:
      return all;
  }
}
