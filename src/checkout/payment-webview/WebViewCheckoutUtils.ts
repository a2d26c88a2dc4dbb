import { type FetchStatus, fetchStatus } from "@/core/constants";
import { PaymentState } from "@/core/enums";

interface Inputs {
  currentPaymentState: PaymentState;
  paymentFetchStatus: FetchStatus;
}

export const WebViewCheckoutUtils = {
  constructData: ({ currentPaymentState, paymentFetchStatus }: Inputs) => ({
    /** The money has come, whatever the gateway's form still shows. */
    isPaymentVerifySuccessfull:
      currentPaymentState === PaymentState.PAYMENT_VERIFY && paymentFetchStatus === fetchStatus.SUCCESS,
  }),
};
