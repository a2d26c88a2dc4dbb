/*
 * Loads the learner's affiliate payouts one page at a time and keeps the latest page in the store.
 * While a signed-in learner is on the affiliate dashboard or the payment history screen and the
 * status is IDLE, the reaction at the end names `doFetchPaymentHistory`, which sends the request
 * through `run`. The resulting actions pass through the reducer, and the selectors expose the
 * stored page, status and error. Starting a request moves the status away from IDLE, so the
 * reaction stays quiet until a navigation change resets the state.
 */
import { type RequestFailure, run } from "@/core/app-state";
import {
  type FetchStatus,
  fetchStatus,
  notifications,
  navigatorScreens as screens,
  urls,
} from "@/core/constants";
import { type Action, type Bare, type Bundle, createSelector } from "@/core/store";

interface PayoutSummary {
  totalMatchedRecords: number;
  totalMatchedPages: number;
  pageNumber: number;
  perPage: number;
}

/** One page of payouts. The payouts keep the format of the server's response. */
interface PaymentHistory {
  payoutHistory: Record<string, unknown>[];
  /**
   * Partial because no summary exists before the first success. The initial state holds an empty
   * object, so a reader must expect `pageNumber` and the other members to be undefined.
   */
  summary: Partial<PayoutSummary>;
}

interface Payouts {
  fetchStatus: FetchStatus;
  paymentHistory: PaymentHistory;
  /**
   * Takes three forms: `{ errorCode: 0 }` in the initial state, null once a request has started,
   * and the full failure after it has failed. A test for null alone can't tell whether a request
   * failed; `fetchStatus` can.
   */
  error: Partial<RequestFailure> | null;
}

declare global {
  interface StoreStates {
    PaymentHistoryData: Payouts;
  }
  interface StoreSelectors {
    selectPaymentHistoryInfo: PaymentHistory;
    selectPaymentHistoryFetchStatus: FetchStatus;
    selectPaymentHistoryError: Payouts["error"];
  }
  interface StoreActions {
    doFetchPaymentHistory(page?: number, perPage?: number): Promise<void>;
  }
  interface StoreMessages {
    [paymentHistoryActions.AFFILIATE_PAYMENT_HISTORY_REQUEST]: Bare;
    [paymentHistoryActions.AFFILIATE_PAYMENT_HISTORY_SUCCESS]: { data: PaymentHistory };
    [paymentHistoryActions.AFFILIATE_PAYMENT_HISTORY_FAILURE]: { data: RequestFailure };
  }
}

interface PayoutsAnswer {
  payouts: Record<string, unknown>[];
  summary: {
    total_matched_records: number;
    total_matched_pages: number;
    page_number: number;
    per_page: number;
  };
}

/**
 * `Object.freeze` keeps the literal types of these strings. The computed keys of `StoreMessages`
 * need them, and so does the reducer, whose cases narrow `action.data` by the type of the action.
 */
const paymentHistoryActions = Object.freeze({
  AFFILIATE_PAYMENT_HISTORY_REQUEST: "@affiliate/affiliatePaymentHistoryFetchRequest",
  AFFILIATE_PAYMENT_HISTORY_SUCCESS: "@affiliate/affiliatePaymentHistoryFetchSuccess",
  AFFILIATE_PAYMENT_HISTORY_FAILURE: "@affiliate/affiliatePaymentHistoryFetchFailure",
});

const PAYOUTS = `${urls.API_BASE_URL}/learner/v3/affiliate_payouts`;

const initial: Payouts = {
  fetchStatus: fetchStatus.IDLE,
  paymentHistory: { payoutHistory: [], summary: {} },
  error: { errorCode: 0 },
};

const setPaymentHistory = ({ payouts, summary }: PayoutsAnswer): PaymentHistory => ({
  payoutHistory: payouts,
  summary: {
    totalMatchedRecords: summary.total_matched_records,
    totalMatchedPages: summary.total_matched_pages,
    pageNumber: summary.page_number,
    perPage: summary.per_page,
  },
});

function reducer(state: Payouts = initial, action: Action): Payouts {
  switch (action.type) {
    case notifications.NAVIGATION_CHANGED:
      // Drops the loaded page as well as the status, so a later visit starts again from page 1.
      return initial;
    case paymentHistoryActions.AFFILIATE_PAYMENT_HISTORY_REQUEST:
      // The previous page stays in `paymentHistory` while the next one loads, and also if that
      // request fails.
      return { ...state, fetchStatus: fetchStatus.IN_PROGRESS, error: null };
    case paymentHistoryActions.AFFILIATE_PAYMENT_HISTORY_SUCCESS:
      return { ...state, fetchStatus: fetchStatus.SUCCESS, paymentHistory: action.data };
    case paymentHistoryActions.AFFILIATE_PAYMENT_HISTORY_FAILURE:
      return { ...state, fetchStatus: fetchStatus.FAILED, error: action.data };
    default:
      return state;
  }
}

/** Commissions that the school has paid to the learner as an affiliate. */
export const PaymentHistoryData: Bundle = {
  name: "PaymentHistoryData",
  getReducer: () => reducer,
  learnerState: "all",
  selectPaymentHistoryInfo: (state) => state.PaymentHistoryData.paymentHistory,
  selectPaymentHistoryFetchStatus: (state) => state.PaymentHistoryData.fetchStatus,
  selectPaymentHistoryError: (state) => state.PaymentHistoryData.error,
  // The reaction passes no arguments and so gets page 1 with 10 payouts. Other pages need an
  // explicit call: `doFetchPaymentHistory(2)` requests `?page=2&per_page=10`.
  doFetchPaymentHistory:
    (page = 1, perPage = 10) =>
    (context) =>
      run<PayoutsAnswer>(context, {
        start: { type: paymentHistoryActions.AFFILIATE_PAYMENT_HISTORY_REQUEST },
        key: [page, perPage],
        request: () => context.httpApi.get<PayoutsAnswer>(`${PAYOUTS}?page=${page}&per_page=${perPage}`),
        succeed: (answer) => ({
          type: paymentHistoryActions.AFFILIATE_PAYMENT_HISTORY_SUCCESS,
          data: setPaymentHistory(answer),
        }),
        fail: (data) => ({ type: paymentHistoryActions.AFFILIATE_PAYMENT_HISTORY_FAILURE, data }),
      }),
  reactShouldFetchPaymentHistory: createSelector(
    "selectPaymentHistoryFetchStatus",
    "selectNavigationCurrentScreen",
    "selectSharedIsUserLoggedIn",
    (status, screen, isSignedIn) =>
      isSignedIn &&
      status === fetchStatus.IDLE &&
      (screen === screens.AFFILIATE_DASHBOARD || screen === screens.PAYMENT_HISTORY)
        ? { actionCreator: "doFetchPaymentHistory" }
        : undefined,
  ),
};
