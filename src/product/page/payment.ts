import { fetchStatus } from "@/core/constants";
import { PaymentState } from "@/core/enums";
import type { AppStore } from "@/core/store";

/**
 * Whether the result of a payment is still pending. Until it arrives, the learner can neither leave the page nor
 * pay again.
 */
export const isVerifying = (app: AppStore): boolean =>
  app.selectCurrentPaymentState() === PaymentState.PAYMENT_VERIFY &&
  app.selectPaymentFetchStatus() === fetchStatus.IN_PROGRESS;
