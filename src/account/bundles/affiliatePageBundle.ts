/*
 * Keeps the learner's affiliate data in the store and loads, changes or creates it through the
 * school's API. Each of the three requests goes through `ask`, which ties it to its own request,
 * success and failure messages, and the reducer turns these into one shared status, error and set
 * of data. Loading starts by itself: when a signed-in learner is on the dashboard or the bank
 * details screen and the status is idle, the last selector names the fetch to run. Each change of
 * screen makes the status idle again.
 */
import { type RequestFailure, run } from "@/core/app-state";
import {
  type FetchStatus,
  fetchStatus,
  notifications,
  navigatorScreens as screens,
  urls,
} from "@/core/constants";
import type { ApiResult } from "@/core/http";
import { type Action, type ActionContext, type Bare, type Bundle, createSelector } from "@/core/store";
import {
  type AffiliateAnswer,
  type AffiliateUserInfo,
  nobody,
  readAs,
  type readings,
} from "./affiliate/answers";

interface Affiliate {
  /** Status of the latest request, whether it read or changed the data. */
  fetchStatus: FetchStatus;
  /**
   * Holds the values of `nobody` until a response arrives, so readers get a complete object from
   * the start.
   */
  affiliateUserInfo: AffiliateUserInfo;
  /**
   * Becomes null when an update or a join starts. A fetch leaves the earlier value in place until
   * it fails itself.
   */
  error: Partial<RequestFailure> | null;
}

declare global {
  interface StoreStates {
    AffiliatePageData: Affiliate;
  }
  interface StoreSelectors {
    selectAffiliatePageInfo: AffiliateUserInfo;
    selectAffiliateFetchStatus: FetchStatus;
    selectAffiliateFetchDetailsError: Affiliate["error"];
  }
  interface StoreActions {
    doFetchAffiliateInfo(userId: number): Promise<void>;
    doUpdateAffiliateStatusAndBankDetails(
      userId: number,
      bankDetails?: object,
      status?: string,
    ): Promise<void>;
    /** Makes the learner an affiliate. */
    doUpdateAffiliateStatus(): Promise<void>;
  }
  // The success messages carry partial data, because the response to an update or a join lacks
  // some fields.
  interface StoreMessages {
    [affiliateActions.fetch.request]: Bare;
    [affiliateActions.fetch.success]: { data: Partial<AffiliateUserInfo> };
    [affiliateActions.fetch.failure]: { data: RequestFailure };
    [affiliateActions.update.request]: Bare;
    [affiliateActions.update.success]: { data: Partial<AffiliateUserInfo> };
    [affiliateActions.update.failure]: { data: RequestFailure };
    [affiliateActions.join.request]: Bare;
    [affiliateActions.join.success]: { data: Partial<AffiliateUserInfo> };
    [affiliateActions.join.failure]: { data: RequestFailure };
  }
}

/**
 * The keys must match those of `readings`, since `ask` uses one name to look up both. `as const`
 * keeps the literal types, which `StoreMessages` needs for its keys.
 */
const affiliateActions = {
  fetch: {
    request: "@affiliate/affiliateDetailFetchRequest",
    success: "@affiliate/affiliateDetailFetchSuccess",
    failure: "@affiliate/affiliateDetailFetchFailure",
  },
  update: {
    request: "@affiliate/updateStatusRequest",
    success: "@affiliate/updateStatusSuccess",
    failure: "@affiliate/updateStatuFailure",
  },
  join: {
    request: "@affiliate/JoinasaffiliateRequest",
    success: "@affiliate/JoinasaffiliateSuccess",
    failure: "@affiliate/JoinasaffiliateFailure",
  },
} as const;

const AFFILIATES = `${urls.API_BASE_URL}/learner/v1/affiliate_users`;

const initial: Affiliate = {
  fetchStatus: fetchStatus.IDLE,
  affiliateUserInfo: nobody,
  error: { errorCode: 0 },
};

function reducer(state: Affiliate = initial, action: Action): Affiliate {
  const { fetch, update, join } = affiliateActions;
  switch (action.type) {
    // The idle status lets the data be fetched again on the next affiliate screen. Until then, a
    // finished request stays at success or failed, which keeps the selector from asking again in a
    // loop.
    case notifications.NAVIGATION_CHANGED:
      return { ...state, fetchStatus: fetchStatus.IDLE };
    case fetch.request:
      return { ...state, fetchStatus: fetchStatus.IN_PROGRESS };
    case update.request:
    case join.request:
      return { ...state, fetchStatus: fetchStatus.IN_PROGRESS, error: null };
    case fetch.success:
    case update.success:
    case join.success:
      // Fields that the response lacks keep their stored values. For example, an update answered
      // without bank details changes the status and the commissions, but not the stored account.
      return {
        ...state,
        fetchStatus: fetchStatus.SUCCESS,
        affiliateUserInfo: { ...state.affiliateUserInfo, ...action.data },
      };
    case fetch.failure:
    case update.failure:
    case join.failure:
      return { ...state, fetchStatus: fetchStatus.FAILED, error: action.data };
    default:
      return state;
  }
}

const ask = (
  context: ActionContext,
  name: keyof typeof readings,
  request: () => Promise<ApiResult<AffiliateAnswer>>,
  key?: number,
) =>
  run<AffiliateAnswer>(context, {
    start: { type: affiliateActions[name].request },
    key,
    request,
    // `readAs` runs here, before the success message exists, so a malformed response never reaches
    // the reducer.
    succeed: (answer) => ({ type: affiliateActions[name].success, data: readAs(name, answer) }),
    fail: (data) => ({ type: affiliateActions[name].failure, data }),
  });

/** The learner's account in the school's affiliate programme. */
export const AffiliatePageData: Bundle = {
  name: "AffiliatePageData",
  getReducer: () => reducer,
  learnerState: "all",
  selectAffiliatePageInfo: (state) => state.AffiliatePageData.affiliateUserInfo,
  selectAffiliateFetchStatus: (state) => state.AffiliatePageData.fetchStatus,
  selectAffiliateFetchDetailsError: (state) => state.AffiliatePageData.error,
  doFetchAffiliateInfo: (userId) => (context) =>
    ask(context, "fetch", () => context.httpApi.get(`${AFFILIATES}/${userId}`), userId),
  // The parameters are named like the fields of the request's body. If only a status is to change,
  // `bank_details` is sent as an empty object.
  doUpdateAffiliateStatusAndBankDetails:
    (userId, bank_details = {}, affiliate_status) =>
    (context) =>
      ask(context, "update", () =>
        context.httpApi.patch(`${AFFILIATES}/${userId}`, { bank_details, affiliate_status }),
      ),
  // Sends neither a user ID nor a body, unlike the other two requests, which name the learner in
  // the URL.
  doUpdateAffiliateStatus: () => (context) => ask(context, "join", () => context.httpApi.post(AFFILIATES)),
  reactShouldFetchAffiliateBundle: createSelector(
    "selectAffiliateFetchStatus",
    "selectNavigationCurrentScreen",
    "selectSharedUserId",
    "selectSharedIsUserLoggedIn",
    (status, screen, userId, isSignedIn) =>
      isSignedIn &&
      status === fetchStatus.IDLE &&
      (screen === screens.AFFILIATE_DASHBOARD || screen === screens.BANK_DETAILS)
        ? { actionCreator: "doFetchAffiliateInfo", args: [userId] }
        : undefined,
  ),
};
