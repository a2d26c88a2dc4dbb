/*
 * Derives whether the payment is verified, from the current step and its fetch status.
 * `WebviewCheckout` then lets the learner leave without a warning.
 */
import { type FetchStatus, fetchStatus } from "@/core/constants";
import { PaymentState } from "@/core/enums";

interface Inputs {
  currentPaymentState: PaymentState;
  paymentFetchStatus: FetchStatus;
}

export const WebViewCheckoutUtils = {
  constructData: ({ currentPaymentState, paymentFetchStatus }: Inputs) => ({
    isPaymentVerifySuccessfull:
      currentPaymentState === PaymentState.PAYMENT_VERIFY && paymentFetchStatus === fetchStatus.SUCCESS,
  }),
};
