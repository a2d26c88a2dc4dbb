import { fetchStatus } from "@/core/constants";
import { PaymentState } from "@/core/enums";
import type { AppStore } from "@/core/store";

/** A payment whose outcome is still unknown: nobody leaves then, and nobody pays again. */
export const isVerifying = (app: AppStore): boolean =>
  app.selectCurrentPaymentState() === PaymentState.PAYMENT_VERIFY &&
  app.selectPaymentFetchStatus() === fetchStatus.IN_PROGRESS;
