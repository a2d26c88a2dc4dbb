/*
 * Connects the rating record to the store, the stored copy and the server. While a signed-in
 * learner's fetch status is idle, the reactor calls `doFetchUserRatingState`, which restores the
 * stored rating or requests it, and either way moves the status away from idle. Creating and
 * updating a rating share the thunk built by `rate` and differ in URL and action types. All
 * results go through `reduceRating`.
 */
import {
  API_URLS,
  type CacheRestoreState,
  cacheRestoreState,
  cacheVersions,
  type FetchStatus,
  fetchStatus,
  OS,
  type RatingState,
  ratingApiActions,
} from "@/core/constants";
import { KvoLogger, redact } from "@/core/log";
import { persist } from "@/core/storage";
import { type Bare, type Bundle, createSelector, type Thunk } from "@/core/store";
import { assertRecord, type Failed } from "./attempt";
import {
  initialRating,
  type RatingAnswer,
  type RatingDetails,
  type RatingReply,
  reduceRating,
  type SentRating,
  type UserRatingDetails,
} from "./rating";
import { run } from "./run";

/**
 * Two of the parameters are plain numbers in practice, so their order matters: the review state
 * comes first, although the request body starts with the user's state.
 */
type SendRating = (
  review_state: RatingState,
  user_state: number,
  description?: string,
  askLaterCount?: number,
) => Promise<void>;

/**
 * Merges this bundle's state, selectors, actions and messages into the store's global types. A new
 * action has to be added here too, or the typed store will not know it.
 */
declare global {
  interface StoreStates {
    ratingBundle: RatingDetails;
  }
  interface StoreSelectors {
    selectUserRatingRecordRaw: RatingDetails;
    selectRatingRecordFetchStatus: FetchStatus;
    selectUserRatingDetails: UserRatingDetails;
    selectRatingDetailsRestoreState: CacheRestoreState;
  }
  interface StoreActions {
    doFetchUserRatingState(restoreState: CacheRestoreState): Promise<void>;
    doCreateRatingRecord: SendRating;
    doUpdateRatingStatus: SendRating;
    doUpdateLastReviewDate(): void;
  }
  // Ties each action type to its payload, which is what lets `reduceRating` read `action.response`
  // or `action.value` inside a `case` without a cast.
  interface StoreMessages {
    [ratingApiActions.RATING_API_REQUEST]: Bare;
    [ratingApiActions.RATING_API_SUCCESS]: { response: RatingReply };
    [ratingApiActions.RATING_API_FAILURE]: Failed;
    [ratingApiActions.RATING_CREATE_REQUEST]: Bare;
    [ratingApiActions.RATING_CREATE_SUCCESS]: SentRating;
    [ratingApiActions.RATING_CREATE_FAILURE]: Failed;
    [ratingApiActions.RATING_UPDATE_REQUEST]: Bare;
    [ratingApiActions.RATING_UPDATE_SUCCESS]: SentRating;
    [ratingApiActions.RATING_UPDATE_FAILURE]: Failed;
    [ratingApiActions.RESTORE_RATING_FROM_CACHE]: { value: Partial<UserRatingDetails> };
    [ratingApiActions.UPDATE_RATING]: Bare;
  }
}

const actions = ratingApiActions;
const NO_AGE_LIMIT = 0;

/**
 * The type is partial because a stored record may lack fields. The reducer fills them from the
 * current record.
 */
const readStoredRating = () =>
  persist.getValueSync<Partial<UserRatingDetails>>(
    "ratingBundle:UserRating",
    cacheVersions.USER_RATING_VERSION,
    NO_AGE_LIMIT,
  );

const creating = {
  url: API_URLS.RATING_URL,
  request: actions.RATING_CREATE_REQUEST,
  success: actions.RATING_CREATE_SUCCESS,
  failure: actions.RATING_CREATE_FAILURE,
};
/**
 * Its URL must differ from that of `creating`, because `rate` compares URLs to tell the two apart.
 */
const updating = {
  url: `${API_URLS.RATING_URL}/update_review`,
  request: actions.RATING_UPDATE_REQUEST,
  success: actions.RATING_UPDATE_SUCCESS,
  failure: actions.RATING_UPDATE_FAILURE,
};

/**
 * Takes its arguments in three steps: the request to make, then the learner's answer, then the
 * store's context. The first step happens once, when the bundle is defined.
 */
const rate =
  ({ url, request, success, failure }: typeof creating | typeof updating) =>
  (...[review_state, user_state, description, askLaterCount]: Parameters<SendRating>): Thunk<Promise<void>> =>
  (context) => {
    // An empty or missing description adds no key to the body at all, rather than an empty one.
    const data: RatingAnswer = {
      user_state,
      review_state,
      device_type: OS,
      ...(description && { description }),
    };
    // There is no `key`, since this is a write: two answers in a row are two requests, and neither
    // joins the other.
    return run(context, {
      start: { type: request },
      request: () => context.httpApi.post(url, data),
      succeed: (response) => {
        if (url === creating.url) {
          // The reply is redacted before it becomes text, so that the log does not receive it as
          // it came.
          const line = `rating record create successful ${JSON.stringify(redact(response))}`;
          KvoLogger.info("ratingBundle", "doCreateRatingRecord", line);
        }
        // The answer and the count travel with the success action because the reply need not
        // repeat them. The record thus changes after the server has accepted, not when the learner
        // taps.
        return { type: success, data, askLaterCount, response };
      },
      fail: (error) => ({ type: failure, error }),
    });
  };

/** The learner's rating of the app, and the data that decides when to ask for one. */
export const ratingBundle: Bundle = {
  name: "ratingBundle",
  // The clock is read here, so that `reduceRating` depends on nothing but its arguments.
  getReducer:
    () =>
    (state = initialRating, action) =>
      reduceRating(state, action, Date.now()),
  learnerState: "all",

  selectUserRatingRecordRaw: (state) => state.ratingBundle,
  selectRatingRecordFetchStatus: (state) => state.ratingBundle.fetchStatus,
  selectUserRatingDetails: (state) => state.ratingBundle.userRatingDetails,
  selectRatingDetailsRestoreState: (state) => state.ratingBundle.cacheRestoreState,

  reactShouldFetchUserRatingRecord: createSelector(
    "selectSharedIsUserLoggedIn",
    "selectRatingRecordFetchStatus",
    "selectRatingDetailsRestoreState",
    (isLoggedIn, status, restoreState) =>
      isLoggedIn && status === fetchStatus.IDLE
        ? { actionCreator: "doFetchUserRatingState", args: [restoreState] }
        : undefined,
  ),

  // With NOT_RESTORED, storage is tried first. After any load the state is RESTORED, so a fetch
  // that follows a cleared cache skips storage and asks the server.
  doFetchUserRatingState: (restoreState) => async (context) => {
    // The stored rating is read synchronously, because this action is repeated until `fetchStatus` changes.
    const stored = restoreState === cacheRestoreState.NOT_RESTORED && readStoredRating();
    // This is falsy both when storage must not be used and when it holds no rating. Either case
    // continues with the request.
    if (stored) {
      context.dispatch({ type: actions.RESTORE_RATING_FROM_CACHE, value: stored });
      return;
    }
    // The key marks this as a read, so an equal fetch can join one that is still pending.
    await run(context, {
      start: { type: actions.RATING_API_REQUEST },
      key: "record",
      request: () => context.httpApi.get(API_URLS.RATING_URL, { device_type: OS }),
      succeed: (response) => {
        // Checks the reply before the action is built. If this throws, `run` dispatches the
        // failure action instead.
        assertRecord(response);
        return { type: actions.RATING_API_SUCCESS, response };
      },
      fail: (error) => ({ type: actions.RATING_API_FAILURE, error }),
    });
  },
  doCreateRatingRecord: rate(creating),
  doUpdateRatingStatus: rate(updating),
  // Changes the date in the store alone; no request is sent.
  doUpdateLastReviewDate:
    () =>
    ({ dispatch }) => {
      dispatch({ type: actions.UPDATE_RATING });
    },
};
