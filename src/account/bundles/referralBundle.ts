/*
 * Fetches the learner's referral code and the credits earned by referrals for the invite screen.
 * The reaction waits for a signed-in learner, the invite screen and the status IDLE, then passes
 * the user id to `doFetchReferralData`. `run` turns the request into start, success and failure
 * actions, from which the reducer builds the state that the selectors read. A failed request
 * leaves the status at FAILED, so the reaction doesn't repeat it before the next navigation
 * change.
 */
import { type RequestFailure, run } from "@/core/app-state";
import { type FetchStatus, fetchStatus, navigatorScreens, notifications, urls } from "@/core/constants";
import { type Action, type Bare, type Bundle, createSelector } from "@/core/store";
import { isRecord } from "@/core/utils";
import type { ReferralData } from "../models";

interface Referral {
  /** Empty before the first request. Null while a request is pending, and after it has failed. */
  referralData: Partial<ReferralData> | null;
  fetchStatus: FetchStatus;
  error: RequestFailure | null;
}

declare global {
  interface StoreStates {
    referralBundle: Referral;
  }
  interface StoreSelectors {
    /**
     * Readers must handle both an empty object and null before they use a member such as
     * `referralCode`.
     */
    selectReferralData: Partial<ReferralData> | null;
    selectReferralFetchStatus: FetchStatus;
    selectReferralDataError: RequestFailure | null;
  }
  interface StoreActions {
    doFetchReferralData(userId: number): Promise<void>;
  }
  interface StoreMessages {
    [referralActions.REFERRAL_API_REQUEST]: Bare;
    [referralActions.REFERRAL_API_SUCCESS]: { data: ReferralData };
    [referralActions.REFERRAL_API_FAILURE]: { data: RequestFailure };
  }
}

interface ReferralAnswer {
  credits_earned_through_referrals: number;
  number_of_referrals: number;
  /**
   * The code may arrive as text, as a number or not at all. It is handed on unconverted, so code
   * that needs a string must convert it.
   */
  referral_code: string | number | null;
}

const referralActions = Object.freeze({
  REFERRAL_API_REQUEST: "@referral/referralFetch",
  REFERRAL_API_SUCCESS: "@referral/referralFetchSuccess",
  REFERRAL_API_FAILURE: "@referral/referralFetchFailure",
});

const REFERRAL_API = `${urls.API_BASE_URL}/learner/v8/referral_data/`;

function readReferral(answer: ReferralAnswer): ReferralData {
  // The type argument of the request isn't checked at run time. This test stops an answer that is
  // no object before its members are read; the members themselves aren't checked.
  if (!isRecord(answer)) throw new Error("The answer holds no referrals");
  return {
    creditsEarned: answer.credits_earned_through_referrals,
    numberOfReferrals: answer.number_of_referrals,
    referralCode: answer.referral_code,
  };
}

const initial: Referral = { referralData: {}, fetchStatus: fetchStatus.IDLE, error: null };

function reducer(state: Referral = initial, action: Action): Referral {
  switch (action.type) {
    case notifications.NAVIGATION_CHANGED:
      // Brings back IDLE and the empty object, which makes a new fetch due on the next visit to
      // the invite screen.
      return initial;
    case referralActions.REFERRAL_API_REQUEST:
      // Clears the old data at once, so figures from an earlier answer can't be shown as current
      // during the request.
      return { ...state, fetchStatus: fetchStatus.IN_PROGRESS, referralData: null };
    case referralActions.REFERRAL_API_SUCCESS:
      return { ...state, fetchStatus: fetchStatus.SUCCESS, referralData: action.data };
    case referralActions.REFERRAL_API_FAILURE:
      // `referralData` is still null here, because the start of the request cleared it and this
      // case copies the state.
      return { ...state, fetchStatus: fetchStatus.FAILED, error: action.data };
    default:
      return state;
  }
}

export const referralBundle: Bundle = {
  name: "referralBundle",
  getReducer: () => reducer,
  learnerState: "all",
  selectReferralData: (state) => state.referralBundle.referralData,
  selectReferralFetchStatus: (state) => state.referralBundle.fetchStatus,
  selectReferralDataError: (state) => state.referralBundle.error,
  doFetchReferralData: (userId) => (context) =>
    run<ReferralAnswer>(context, {
      start: { type: referralActions.REFERRAL_API_REQUEST },
      key: userId,
      // The base path ends in a slash, so the id can be appended directly: user 42 gives
      // `/learner/v8/referral_data/42`.
      request: () => context.httpApi.get<ReferralAnswer>(REFERRAL_API + userId),
      succeed: (answer) => ({ type: referralActions.REFERRAL_API_SUCCESS, data: readReferral(answer) }),
      fail: (data) => ({ type: referralActions.REFERRAL_API_FAILURE, data }),
    }),
  reactShouldFetchReferralData: createSelector(
    "selectSharedUserId",
    "selectReferralFetchStatus",
    "selectNavigationCurrentScreen",
    "selectSharedIsUserLoggedIn",
    (userId, status, screen, isSignedIn) =>
      isSignedIn && status === fetchStatus.IDLE && screen === navigatorScreens.INVITE
        ? { actionCreator: "doFetchReferralData", args: [userId] }
        : undefined,
  ),
};
