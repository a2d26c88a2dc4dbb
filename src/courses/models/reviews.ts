import type { RequestFailure } from "@/core/app-state";
import type { FetchStatus } from "@/core/constants";
import type { PlatformTime } from "./times";

export interface SetReviewsData {
  reviewId: number;
  createdAt: PlatformTime;
  comment: string;
  /** The number of stars, unchanged from the server's response. */
  rating: number | string;
  userName: string;
  profilePhoto?: string | null;
  /** 0 while the review waits for the school's approval. */
  approvedStatus: number;
}

/** The percentage of ratings for each number of stars. */
export interface RatingShares {
  five: number;
  four: number;
  three: number;
  two: number;
  one: number;
}

/** The reviews of a product or of the school. Before the first page has loaded, only the status is set. */
export interface SetReviewDetails {
  fetchStatus: FetchStatus;
  error?: RequestFailure | null;
  /** The learner's own review comes first. */
  allReviews?: SetReviewsData[];
  ratings?: RatingShares;
  noOfUsersRated?: number;
  isCurrentUserReviewed?: boolean;
  currentPage?: number;
  totalMatchedPages?: number;
  totalMatchedRecords?: number;
  lastFetchTime?: number;
}

/** A review that the learner writes. `course_id` 0 stands for the school. */
export interface ReviewDraft {
  course_id: number;
  userName: string;
  comment: string;
  rating: number | string;
}
