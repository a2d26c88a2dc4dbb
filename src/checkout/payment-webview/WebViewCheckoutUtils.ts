import { type FetchStatus, fetchStatus } from "@/core/constants";
import { PaymentState } from "@/core/enums";

interface Inputs {
  currentPaymentState: PaymentState;
  paymentFetchStatus: FetchStatus;
}

export const WebViewCheckoutUtils = {
  constructData: ({ currentPaymentState, paymentFetchStatus }: Inputs) => ({
    /** Whether the payment has been confirmed, even if the gateway's page still shows its form. */
    isPaymentVerifySuccessfull:
      currentPaymentState === PaymentState.PAYMENT_VERIFY && paymentFetchStatus === fetchStatus.SUCCESS,
  }),
};
