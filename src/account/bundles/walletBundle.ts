/*
 * Loads the learner's wallet in two steps that share one status and one error. On the wallet or
 * checkout screen, a signed-in learner with the status IDLE triggers the summary request. Once the
 * summary has arrived, `walletBundleState` marks that step, and on the wallet screen a second
 * reaction uses the `walletId` from the summary to fetch the transactions. Starting the second
 * request moves the marker on, which keeps the second reaction from firing again when the status
 * returns to SUCCESS.
 */
import { type RequestFailure, run } from "@/core/app-state";
import {
  type FetchStatus,
  fetchStatus,
  notifications,
  navigatorScreens as screens,
  urls,
} from "@/core/constants";
import { WalletBundleStates } from "@/core/enums";
import { type Action, type Bare, type Bundle, createSelector } from "@/core/store";
import type { WalletData, WalletTransactions } from "../models";
import {
  setWalletData,
  setWalletTransactions,
  type TransactionsAnswer,
  type WalletAnswer,
} from "../wallet/answers";

interface Wallet {
  /** Empty until loaded, like `walletTransactions`. */
  walletDataSummary: Partial<WalletData>;
  walletTransactions: Partial<WalletTransactions>;
  /** Status of the latest request, whether it fetched the summary or the transactions. */
  fetchStatus: FetchStatus;
  error: RequestFailure | null;
  /**
   * Set to FETCHING_WALLET_DATA when the summary has arrived, not when its request starts, and to
   * FETCHING_WALLET_TRANSACTIONS when the second request starts. It separates the two meanings of
   * SUCCESS in `fetchStatus`.
   */
  walletBundleState: WalletBundleStates;
}

declare global {
  interface StoreStates {
    walletBundle: Wallet;
  }
  interface StoreSelectors {
    /** Empty until loaded. */
    selectWalletDataSummary: Partial<WalletData>;
    selectWalletTransactions: Partial<WalletTransactions>;
    /**
     * On the wallet screen this goes through IN_PROGRESS and SUCCESS twice, first for the summary
     * and then for the transactions. SUCCESS alone doesn't prove that the transactions are loaded.
     */
    selectWalletFetchStatus: FetchStatus;
    selectWalletBundleError: RequestFailure | null;
    selectWalletBundleState: WalletBundleStates;
  }
  interface StoreActions {
    doFetchWalletSummary(userId: number): Promise<void>;
    doFetchWalletTransactions(walletId: number): Promise<void>;
  }
  interface StoreMessages {
    [walletActions.WALLET_API_REQUEST]: Bare;
    [walletActions.WALLET_API_SUCCESS]: { data: WalletData };
    [walletActions.WALLET_API_FAILURE]: { data: RequestFailure };
    [walletActions.WALLET_TRANSACTION_API_REQUEST]: Bare;
    [walletActions.WALLET_TRANSACTION_API_SUCCESS]: { data: WalletTransactions };
    [walletActions.WALLET_TRANSACTION_API_FAILURE]: { data: RequestFailure };
  }
}

const walletActions = Object.freeze({
  WALLET_API_REQUEST: "@wallet/walletFetch",
  WALLET_API_SUCCESS: "@wallet/walletFetchSuccess",
  WALLET_API_FAILURE: "@wallet/walletFetchFailure",
  WALLET_TRANSACTION_API_REQUEST: "@wallet/walletTransactionFetch",
  WALLET_TRANSACTION_API_SUCCESS: "@wallet/walletTransactionApiSuccess",
  WALLET_TRANSACTION_API_FAILURE: "@wallet/walletTransactionFetchFailure",
});

/**
 * Ends in a slash because the user id follows as part of the path. The address of the transactions
 * has none, as the wallet id is passed to the client separately.
 */
const WALLET_API = `${urls.API_BASE_URL}/learner/v8/wallet/`;
const WALLET_TRANSACTION_API = `${urls.API_BASE_URL}/learner/v8/wallet_transaction`;

const initial: Wallet = {
  walletDataSummary: {},
  walletTransactions: {},
  fetchStatus: fetchStatus.IDLE,
  error: null,
  walletBundleState: WalletBundleStates.IDLE,
};

function reducer(state: Wallet = initial, action: Action): Wallet {
  switch (action.type) {
    case notifications.NAVIGATION_CHANGED:
      // Resets only the status, which makes the summary due again. The old summary and
      // transactions stay available until new ones replace them.
      return { ...state, fetchStatus: fetchStatus.IDLE };
    case walletActions.WALLET_API_REQUEST:
      // Leaves the marker alone. A value left from an earlier visit can't start the second step,
      // since that also needs the status SUCCESS.
      return { ...state, fetchStatus: fetchStatus.IN_PROGRESS };
    case walletActions.WALLET_API_SUCCESS:
      // Status, summary and marker change in one action, so the second reaction finds the new
      // `walletId` as soon as its condition holds.
      return {
        ...state,
        fetchStatus: fetchStatus.SUCCESS,
        walletDataSummary: action.data,
        walletBundleState: WalletBundleStates.FETCHING_WALLET_DATA,
      };
    case walletActions.WALLET_TRANSACTION_API_REQUEST:
      // The marker must change together with the status. If it stayed at FETCHING_WALLET_DATA, the
      // success of this request would make the transactions due again, and the fetch would repeat
      // without end.
      return {
        ...state,
        fetchStatus: fetchStatus.IN_PROGRESS,
        walletBundleState: WalletBundleStates.FETCHING_WALLET_TRANSACTIONS,
      };
    case walletActions.WALLET_TRANSACTION_API_SUCCESS:
      return { ...state, fetchStatus: fetchStatus.SUCCESS, walletTransactions: action.data };
    case walletActions.WALLET_API_FAILURE:
    case walletActions.WALLET_TRANSACTION_API_FAILURE:
      // Both requests end here. Data that is already stored is kept, so a failure of the
      // transactions doesn't remove the summary. FAILED satisfies neither reaction, so nothing is
      // fetched again before the next navigation change.
      return { ...state, fetchStatus: fetchStatus.FAILED, error: action.data };
    default:
      return state;
  }
}

/** Screens that show or use the learner's credits. */
const WALLET_SCREENS: readonly (string | null)[] = [screens.WALLET, screens.CHECKOUT];

/** The learner's credits at the school, and the transactions that added or used credits. */
export const walletBundle: Bundle = {
  name: "walletBundle",
  getReducer: () => reducer,
  learnerState: "all",
  selectWalletDataSummary: (state) => state.walletBundle.walletDataSummary,
  selectWalletTransactions: (state) => state.walletBundle.walletTransactions,
  selectWalletFetchStatus: (state) => state.walletBundle.fetchStatus,
  selectWalletBundleError: (state) => state.walletBundle.error,
  selectWalletBundleState: (state) => state.walletBundle.walletBundleState,
  doFetchWalletSummary: (userId) => (context) =>
    run<WalletAnswer>(context, {
      start: { type: walletActions.WALLET_API_REQUEST },
      key: userId,
      isRepeatedOnline: true,
      request: () => context.httpApi.get<WalletAnswer>(`${WALLET_API}${userId}`),
      succeed: (answer) => ({ type: walletActions.WALLET_API_SUCCESS, data: setWalletData(answer) }),
      fail: (data) => ({ type: walletActions.WALLET_API_FAILURE, data }),
    }),
  // Takes the id of the wallet, not of the user. The id comes from the summary, so that request
  // has to succeed first.
  doFetchWalletTransactions: (walletId) => (context) =>
    run<TransactionsAnswer>(context, {
      start: { type: walletActions.WALLET_TRANSACTION_API_REQUEST },
      key: walletId,
      request: () => context.httpApi.get<TransactionsAnswer>(WALLET_TRANSACTION_API, { wallet_id: walletId }),
      succeed: (answer) => ({
        type: walletActions.WALLET_TRANSACTION_API_SUCCESS,
        data: setWalletTransactions(answer),
      }),
      fail: (data) => ({ type: walletActions.WALLET_TRANSACTION_API_FAILURE, data }),
    }),
  reactShouldFetchWalletSummary: createSelector(
    "selectSharedUserId",
    "selectWalletFetchStatus",
    "selectNavigationCurrentScreen",
    "selectSharedIsUserLoggedIn",
    (userId, status, screen, isSignedIn) =>
      isSignedIn && status === fetchStatus.IDLE && WALLET_SCREENS.includes(screen)
        ? { actionCreator: "doFetchWalletSummary", args: [userId] }
        : undefined,
  ),
  reactShouldFetchWalletTransactions: createSelector(
    "selectWalletDataSummary",
    "selectWalletFetchStatus",
    "selectNavigationCurrentScreen",
    "selectWalletBundleState",
    ({ walletId }, status, screen, step) => {
      // True only between the arrival of the summary and the start of the transactions request.
      const isDue = status === fetchStatus.SUCCESS && step === WalletBundleStates.FETCHING_WALLET_DATA;
      // `walletId` is undefined while the summary is empty, and then no request is made. On the
      // checkout screen the summary is enough, so the transactions are left out there.
      return walletId && isDue && screen === screens.WALLET
        ? { actionCreator: "doFetchWalletTransactions", args: [walletId] }
        : undefined;
    },
  ),
};
