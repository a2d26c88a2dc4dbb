/*
 * Assembles the `payment` bundle from the modules in `./payment`: the reducer computes the state,
 * while selectors, reactors, requests and action creators are spread side by side into one object.
 * Since a later key replaces an earlier one with the same name, names must be unique across these
 * modules, and the creators written out at the end win over spread ones. Those creators are made
 * with `tell`, which dispatches a single action and returns undefined, so a caller has no promise
 * or result to wait for and must read the outcome from the state. The bare import of
 * `./payment/declarations` binds no name here.
 */
import type { Action, Bundle } from "@/core/store";
import { paymentActions as actions, FASTCHECKOUT_PERSIST_DATA, fastCheckoutActions } from "../constants";
import "./payment/declarations";
import { buyersOfPayments, keepAsking } from "./payment/ledger";
import { orderActions } from "./payment/orders";
import { reactors } from "./payment/reactors";
import { reducer } from "./payment/reducer";
import { requests } from "./payment/requests";
import { selectors } from "./payment/selectors";
import { storePurchases } from "./payment/storePurchases";
import { verifyActions } from "./payment/verification";
import { websiteActions } from "./payment/website";

/** Creates an action creator that only dispatches an action and sends no request. */
const tell =
  <Args extends unknown[]>(toAction: (...args: Args) => Action) =>
  (...args: Args) =>
  ({ dispatch }: { dispatch: (action: Action) => unknown }) =>
    void dispatch(toAction(...args));

/** The current purchase, from the price to the receipt. */
export const paymentBundleNew: Bundle = {
  name: "payment",
  getReducer: () => reducer,
  learnerState: {
    members: [
      "user",
      "panData",
      "orderSummary",
      "verify",
      "esignRedirectionUrl",
      "esignErrorMessage",
      "esignSuccessData",
    ],
    stored: [FASTCHECKOUT_PERSIST_DATA.FASTCHECKOUT_USER_KEY, buyersOfPayments],
  },
  init: keepAsking,
  ...selectors,
  ...reactors,
  ...requests,
  ...orderActions,
  ...verifyActions,
  ...websiteActions,
  ...storePurchases,
  doRemoveCoupon: tell(() => ({ type: actions.COUPON_REMOVED })),
  doClearWalletAmount: tell(() => ({ type: actions.CLEAR_WALLET_CREDITS })),
  doSetCurrentPriceId: tell((priceId) => ({ type: fastCheckoutActions.SET_CURRENT_PRICE_ID, priceId })),
  doPaymentInitiated: tell((data) => ({ type: actions.PAYMENT_INITIATED, data })),
  doPaymentSuccess: tell((purchase) => ({ type: actions.PAYMENT_SUCCESS, purchase })),
  doPaymentFailure: tell((error) => ({ type: actions.PAYMENT_FAILED, error })),
  doCloseIosRedirectModal: tell(() => ({ type: actions.CLOSE_IOS_IN_APP_SUCCESS_MODAL })),
  doSetInProgressPayment: tell(() => ({ type: actions.SET_IN_PROGRESS_PAYMENT })),
  doInitializePaymentToDefault: tell(() => ({ type: actions.INIT_TO_DEFAULT })),
  doUpdatePaymentState: tell(() => ({ type: actions.UPDATE_PAYMENT_STATE })),
};
