/*
 * Keeps the learner's rating record together with the state of its requests, as a reducer without
 * side effects. Server replies pass through `setRatingRecord`, which builds a complete record,
 * while accepted answers pass through `updatingRatingRecord`, which changes the current one. The
 * current time comes in as an argument. `fetchStatus` and `cacheRestoreState` together tell the
 * bundle whether to load the record and from where.
 */
import {
  type CacheRestoreState,
  cacheRestoreState,
  type FetchStatus,
  fetchStatus,
  notifications,
  type RatingState,
  ratingApiActions,
  ratingState,
} from "@/core/constants";
import type { Action } from "@/core/store";
import { toDate } from "@/core/utils";

export interface UserRatingDetails {
  id: number;
  /** Time at which the app first fetched the rating from the server. A failed fetch sets the time again. */
  appOpenTimeInMs: number;
  /**
   * Starts as the server's date, or 0 without one. Later the device's clock sets it after an
   * answer, whether that was accepted or failed.
   */
  lastReviewDateInMs: number;
  askLaterCount: number;
  reviewState: RatingState;
}

export interface RatingDetails {
  fetchStatus: FetchStatus;
  /**
   * Becomes RESTORED after the first load, even a failed one, and clearing the cache does not undo
   * it. Later loads therefore go to the server.
   */
  cacheRestoreState: CacheRestoreState;
  /**
   * Changes with a successful fetch, but not when a stored rating is restored or an answer is
   * sent.
   */
  lastFetchTime: number;
  userRatingDetails: UserRatingDetails;
}

/** The learner's answer to a rating prompt, as it is sent to the server. */
export interface RatingAnswer {
  user_state: number;
  review_state: RatingState;
  device_type: number;
  description?: string;
}

/**
 * All fields are optional, because the server may reply with an empty object when it has no
 * rating.
 */
export interface RatingReply {
  id?: number;
  updated_at?: string;
  ask_later_count?: number;
  review_state?: RatingState;
}

const noRating: UserRatingDetails = {
  id: 0,
  appOpenTimeInMs: 0,
  lastReviewDateInMs: 0,
  askLaterCount: 0,
  reviewState: ratingState.NOT_RATED,
};

export const initialRating: RatingDetails = {
  fetchStatus: fetchStatus.IDLE,
  cacheRestoreState: cacheRestoreState.NOT_RESTORED,
  lastFetchTime: 0,
  userRatingDetails: noRating,
};

/**
 * Fields missing from the reply get defaults instead of their former values; just
 * `appOpenTimeInMs` is carried over once it is set. `||` also turns the NaN time of an invalid
 * date into 0.
 */
const setRatingRecord = (
  reply: RatingReply,
  { appOpenTimeInMs }: UserRatingDetails,
  now: number,
): UserRatingDetails => ({
  id: reply.id || 0,
  appOpenTimeInMs: appOpenTimeInMs || now,
  lastReviewDateInMs: toDate(reply.updated_at ?? "").getTime() || 0,
  askLaterCount: reply.ask_later_count || 0,
  reviewState: reply.review_state || ratingState.NOT_RATED,
});

/** A rating that the server has accepted. */
export interface SentRating {
  data: RatingAnswer;
  /**
   * The caller's count, not the server's. A missing count or 0 leaves the current one.
   */
  askLaterCount?: number;
  /** The server's response. It contains the rating's id only if the rating is new. */
  response?: { review?: { id?: number } | null } | null;
}

/**
 * `||` keeps the current value when the new one is missing or 0: with a count of 2, an answer sent
 * with 0 still leaves 2. The id likewise survives a reply without a review.
 */
const updatingRatingRecord = (
  { data, askLaterCount, response }: SentRating,
  current: UserRatingDetails,
  now: number,
): UserRatingDetails => ({
  ...current,
  id: response?.review?.id || current.id,
  lastReviewDateInMs: now,
  askLaterCount: askLaterCount || current.askLaterCount,
  reviewState: data.review_state,
});

export function reduceRating(state: RatingDetails, action: Action, now: number): RatingDetails {
  const current = state.userRatingDetails;
  const { IN_PROGRESS, SUCCESS, FAILED, IDLE } = fetchStatus;
  const { RESTORED } = cacheRestoreState;
  // Merges into the current record, so a restored value that has just `askLaterCount: 4` keeps the
  // other fields.
  const next = (status: FetchStatus, changes: Partial<UserRatingDetails>): RatingDetails => ({
    ...state,
    fetchStatus: status,
    userRatingDetails: { ...current, ...changes },
  });

  switch (action.type) {
    case ratingApiActions.RATING_API_REQUEST:
    case ratingApiActions.RATING_CREATE_REQUEST:
    case ratingApiActions.RATING_UPDATE_REQUEST:
      return { ...state, fetchStatus: IN_PROGRESS };
    case ratingApiActions.RATING_API_SUCCESS: {
      const loaded = next(SUCCESS, setRatingRecord(action.response, current, now));
      return { ...loaded, cacheRestoreState: RESTORED, lastFetchTime: now };
    }
    // FAILED is not IDLE, so the bundle does not fetch again by itself after an error.
    case ratingApiActions.RATING_API_FAILURE:
      return { ...next(FAILED, { appOpenTimeInMs: now }), cacheRestoreState: RESTORED };
    // Counts as SUCCESS although nothing was fetched, which keeps the bundle from asking the
    // server as well.
    case ratingApiActions.RESTORE_RATING_FROM_CACHE:
      return { ...next(SUCCESS, action.value), cacheRestoreState: RESTORED };
    case ratingApiActions.RATING_CREATE_SUCCESS:
    case ratingApiActions.RATING_UPDATE_SUCCESS:
      return next(SUCCESS, updatingRatingRecord(action, current, now));
    // `reviewState` stays as it was, because the server did not accept the answer.
    case ratingApiActions.RATING_CREATE_FAILURE:
    case ratingApiActions.RATING_UPDATE_FAILURE:
      return next(FAILED, { lastReviewDateInMs: now });
    // The status is passed through unchanged, so noting a date neither starts a fetch nor hides a
    // running one.
    case ratingApiActions.UPDATE_RATING:
      return next(state.fetchStatus, { lastReviewDateInMs: now });
    // IDLE lets the bundle load the record again. `noRating` has every field, so this merge
    // replaces the whole record.
    case notifications.CLEAR_CACHE:
      return next(IDLE, noRating);
    default:
      return state;
  }
}
