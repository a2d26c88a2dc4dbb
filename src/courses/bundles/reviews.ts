import type { RequestFailure } from "@/core/app-state";
import { fetchStatus } from "@/core/constants";
import { type Action, type Changes, changeBy } from "@/core/store";
import { safeDecodeURIComponent } from "@/core/utils";
import { reviewApiAtions as actions } from "../constants";
import type { RatingShares, SetReviewDetails, SetReviewsData } from "../models/reviews";
import type { PlatformTime } from "../models/times";

interface ReviewAnswer {
  id: number;
  created_at: PlatformTime;
  /** The percent-encoded text of the review. */
  comment?: string | null;
  rating: number | string;
}

interface OthersReview extends ReviewAnswer {
  user_id: number;
  user?: { name?: string | null; profile_photo_file_name?: string | null } | null;
}

interface PageAnswer {
  reviews?: OthersReview[] | null;
  my_review?: (ReviewAnswer & { approve_status: number }) | null;
  /** Number of ratings by number of stars, in steps of half a star: "4.5", "5.0". */
  ratings?: Record<string, number> | null;
  summary: { page_number: number; total_matched_pages: number; total_matched_records: number };
}

interface Saved {
  courseId: number;
  response: ReviewAnswer;
  userName: string;
}

interface FirstPage {
  courseId: number;
  response: PageAnswer;
  userId: number;
  userName: string | null;
  userProfilePhoto?: string | null;
}

declare global {
  interface StoreMessages {
    [actions.REVIEW_API_REQUEST]: { courseId: number };
    [actions.REVIEW_API_SUCCESS]: FirstPage;
    [actions.FETCH_MORE_REVIEW_API_SUCCESS]: { courseId: number; response: PageAnswer; userId?: number };
    [actions.REVIEW_API_FAILURE]: { courseId: number; error: RequestFailure };
    [actions.ADD_REVIEW_API]: Saved;
    [actions.UPDATE_REVIEW_API]: Saved;
    [actions.DELETE_REVIEW_API]: { courseId: number; reviewId: number; response: unknown };
  }
}

type Reviews = Record<number, SetReviewDetails>;

/** Ratings with half a star are rounded up. The screen shows the percentages in the order of this object. */
const steps: Record<keyof RatingShares, [string, string]> = {
  five: ["4.5", "5.0"],
  four: ["3.5", "4.0"],
  three: ["2.5", "3.0"],
  two: ["1.5", "2.0"],
  one: ["0.5", "1.0"],
};

/** The number of ratings, and the percentage for each number of stars. */
export function ratingShares(ratings?: Record<string, number> | null) {
  const counts = Object.entries(steps).map(
    ([stars, halves]) => [stars, halves.reduce((sum, half) => sum + (ratings?.[half] || 0), 0)] as const,
  );
  const total = counts.reduce((sum, [, count]) => sum + count, 0);
  const shares = counts.map(([stars, count]) => [stars, count ? Math.round((count / total) * 100) : 0]);
  return { total, shares: Object.fromEntries(shares) as RatingShares };
}

const toReview = (review: ReviewAnswer, more: Partial<SetReviewsData>): SetReviewsData => ({
  reviewId: review.id,
  createdAt: review.created_at,
  comment: safeDecodeURIComponent(review.comment ?? ""),
  rating: review.rating,
  userName: "",
  approvedStatus: 1,
  ...more,
});

/** Leaves out the learner's own review, which is read from `my_review` instead. */
const othersIn = (
  { reviews }: PageAnswer,
  userId: number | undefined,
  hasPhotos: boolean,
): SetReviewsData[] =>
  (reviews ?? [])
    .filter(({ user_id }) => user_id !== userId)
    .map((one) =>
      toReview(one, {
        userName: one.user?.name ?? "",
        ...(hasPhotos && { profilePhoto: one.user?.profile_photo_file_name }),
      }),
    );

const pageOf = ({ summary }: PageAnswer) => ({
  currentPage: summary.page_number,
  totalMatchedPages: summary.total_matched_pages,
  totalMatchedRecords: summary.total_matched_records,
  fetchStatus: fetchStatus.SUCCESS,
  error: null,
  lastFetchTime: Date.now(),
});

function firstPage({ response, userId, userName, userProfilePhoto }: FirstPage): SetReviewDetails {
  const { my_review } = response;
  const { shares, total } = ratingShares(response.ratings);
  const own = my_review && {
    userName: userName ?? "",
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

/** Puts the learner's own review first. The review is pending until the school approves it. */
function withOwn(held: SetReviewDetails | undefined, { response, userName }: Saved): SetReviewDetails {
  const before = held?.allReviews?.find(({ reviewId }) => reviewId === response.id);
  const own = { ...before, ...toReview(response, { userName, approvedStatus: 0 }) };
  const others = (held?.allReviews ?? []).filter((review) => review !== before);
  return {
    ...held,
    allReviews: [own, ...others],
    fetchStatus: fetchStatus.SUCCESS,
    error: null,
    isCurrentUserReviewed: true,
  };
}

/** Applies a change to the reviews of the action's product. */
const ofProduct =
  <Told extends { courseId: number }>(
    change: (held: SetReviewDetails | undefined, told: Told) => SetReviewDetails,
  ) =>
  (all: Reviews, told: Told): Reviews => ({ ...all, [told.courseId]: change(all[told.courseId], told) });

const changes: Changes<Reviews> = {
  [actions.REVIEW_API_REQUEST]: ofProduct((held) => ({ ...held, fetchStatus: fetchStatus.IN_PROGRESS })),
  // A late response for a product that the learner has left must not replace the reviews on the current page.
  [actions.REVIEW_API_SUCCESS]: (all, told) =>
    all[told.courseId] ? { [told.courseId]: firstPage(told) } : all,
  [actions.FETCH_MORE_REVIEW_API_SUCCESS]: ofProduct((held, { response, userId }) => {
    const reviews = held?.allReviews ?? [];
    const ids = new Set(reviews.map(({ reviewId }) => reviewId));
    // If other learners have added reviews since the previous page was loaded, this page starts with reviews that are
    // already in the list.
    const more = othersIn(response, userId, false).filter(({ reviewId }) => !ids.has(reviewId));
    return { ...held, ...pageOf(response), allReviews: [...reviews, ...more] };
  }),
  [actions.REVIEW_API_FAILURE]: ofProduct((held, { error }) => ({
    ...held,
    fetchStatus: fetchStatus.FAILED,
    error,
  })),
  [actions.ADD_REVIEW_API]: ofProduct(withOwn),
  [actions.UPDATE_REVIEW_API]: ofProduct(withOwn),
  [actions.DELETE_REVIEW_API]: ofProduct((held, { reviewId: deleted }) => ({
    ...held,
    allReviews: held?.allReviews?.filter(({ reviewId }) => reviewId !== deleted),
    isCurrentUserReviewed: false,
    fetchStatus: fetchStatus.SUCCESS,
  })),
};

export const reduceReviews = (all: Reviews, action: Action): Reviews => changeBy(changes, all, action) ?? all;
