import type { RequestFailure } from "@/core/app-state";
import type { FetchStatus } from "@/core/constants";
import type { PlatformTime } from "./times";

export interface SetReviewsData {
  reviewId: number;
  createdAt: PlatformTime;
  comment: string;
  /** As sent. */
  rating: number | string;
  userName: string;
  profilePhoto?: string | null;
  /** 0 while the school has yet to approve it. */
  approvedStatus: number;
}

/** How many percent of all ratings each number of stars has. */
export interface RatingShares {
  five: number;
  four: number;
  three: number;
  two: number;
  one: number;
}

/** The reviews of a product, or of the school. Before the first page is there, only the status is set. */
export interface SetReviewDetails {
  fetchStatus: FetchStatus;
  error?: RequestFailure | null;
  /** The learner's own stands first. */
  allReviews?: SetReviewsData[];
  ratings?: RatingShares;
  noOfUsersRated?: number;
  isCurrentUserReviewed?: boolean;
  currentPage?: number;
  totalMatchedPages?: number;
  totalMatchedRecords?: number;
  lastFetchTime?: number;
}

/** What a learner writes about a product; `course_id` 0 stands for the school. */
export interface ReviewDraft {
  course_id: number;
  userName: string;
  comment: string;
  rating: number | string;
}
