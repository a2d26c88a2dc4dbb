import { type FetchStatus, fetchStatus } from "@/core/constants";
import { type Bundle, doNothing, fetchNothing } from "@/core/store";
import { PaymentState as paymentState } from "@/ui-mobile/enums";
import type { OrderSummaryData, VerifyData } from "../models/fastCheckoutModels";

/** What the platform answers about a signature. */
type EsignAnswer = { data: null } | Record<string, unknown>;

interface Payment {
  paymentState: paymentState;
  fetchStatus: FetchStatus;
  inProgressPayment?: boolean;
  esignRedirectionUrl: string;
  esignErrorMessage: string | null;
  esignSuccessData: EsignAnswer;
}

/** As given by a gateway, or by the phone's store. */
type Purchase = Record<string, unknown>;

interface Identity {
  pan?: string | null;
  dob?: string | null;
  name?: string | null;
}

declare global {
  interface StoreStates {
    payment: Payment;
  }
  interface StoreSelectors {
    /** The learner left the checkout to sign in, and comes back to pay. */
    selectInProgressPayment: boolean;
    /** The step of the checkout, and the state of that step's request. */
    selectCurrentPaymentState: paymentState;
    selectPaymentFetchStatus: FetchStatus;
    selectOrderSummaryData: OrderSummaryData | null;
    selectPurchaseData: Purchase | null;
    selectPaymentVerifyData: VerifyData | null;
    selectShowIosRedirectModal: boolean;
    selectEsignRedirectionUrl: string;
    selectEsignSuccessData: EsignAnswer;
    selectEsignErrorMessage: string | null;
  }
  interface StoreActions {
    doSetInProgressPayment(): void;
    doSetCurrentPriceId(priceId: number): void;
    doPaymentInitiated(payment: object): void;
    doPaymentSuccess(purchase: Purchase): void;
    doPaymentFailure(error: unknown): void;
    doCloseIosRedirectModal(): void;
    /** Has the platform make an order. One that costs nothing is a purchase at once. */
    doFetchOrderSummary(
      courseId: number,
      priceId?: number,
      bundleCourseIds?: number[],
      email?: string | null,
      mobile?: string | null,
      name?: string | null,
      address?: object | null,
      couponCode?: string | null,
      walletCredits?: number | null,
      pan?: string | null,
      dob?: string | null,
      traceCode?: string,
      consent?: boolean,
      identity?: Identity | null,
      panStatus?: number,
    ): Promise<void>;
    doFetchEsignStatus(request: {
      userCourseId: number;
      schoolPageId?: number | null;
      consentId?: number | null;
      retryRequest?: boolean;
      redirectionUrl?: string;
    }): Promise<void>;
  }
}

const SET_IN_PROGRESS_PAYMENT = "IN_PROGRESS_PAYMENT";

const initial: Payment = {
  paymentState: paymentState.INITIAL,
  // Idle would ask for an order.
  fetchStatus: fetchStatus.FAILED,
  esignRedirectionUrl: "",
  esignErrorMessage: null,
  esignSuccessData: { data: null },
};

const nothing = () => null;

/** Order, coupon and payment. */
export const paymentBundleNew: Bundle = {
  name: "payment",
  getReducer:
    () =>
    (state: Payment = initial, { type }) =>
      type === SET_IN_PROGRESS_PAYMENT ? { ...state, inProgressPayment: true } : state,
  selectInProgressPayment: (state) => Boolean(state.payment.inProgressPayment),
  selectCurrentPaymentState: (state) => state.payment.paymentState,
  selectPaymentFetchStatus: (state) => state.payment.fetchStatus,
  selectOrderSummaryData: nothing,
  selectPurchaseData: nothing,
  selectPaymentVerifyData: nothing,
  selectShowIosRedirectModal: () => false,
  selectEsignRedirectionUrl: (state) => state.payment.esignRedirectionUrl,
  selectEsignSuccessData: (state) => state.payment.esignSuccessData,
  selectEsignErrorMessage: (state) => state.payment.esignErrorMessage,
  doSetInProgressPayment:
    () =>
    ({ dispatch }) =>
      void dispatch({ type: SET_IN_PROGRESS_PAYMENT }),
  doSetCurrentPriceId: doNothing,
  doPaymentInitiated: doNothing,
  doPaymentSuccess: doNothing,
  doPaymentFailure: doNothing,
  doCloseIosRedirectModal: doNothing,
  doFetchOrderSummary: fetchNothing,
  doFetchEsignStatus: fetchNothing,
};
