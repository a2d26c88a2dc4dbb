import type { Bundle } from "@/core/store";

interface PaymentState {
  inProgressPayment?: boolean;
}

declare global {
  interface StoreStates {
    payment: PaymentState;
  }
  interface StoreSelectors {
    /** The learner left the checkout to sign in, and comes back to pay. */
    selectInProgressPayment: boolean;
  }
  interface StoreActions {
    doSetInProgressPayment(): void;
  }
}

const SET_IN_PROGRESS_PAYMENT = "IN_PROGRESS_PAYMENT";

/** Order, coupon and payment. */
export const paymentBundleNew: Bundle = {
  name: "payment",
  getReducer:
    () =>
    (state: PaymentState = {}, { type }) =>
      type === SET_IN_PROGRESS_PAYMENT ? { ...state, inProgressPayment: true } : state,
  selectInProgressPayment: (state) => Boolean(state.payment.inProgressPayment),
  doSetInProgressPayment:
    () =>
    ({ dispatch }) =>
      void dispatch({ type: SET_IN_PROGRESS_PAYMENT }),
};
