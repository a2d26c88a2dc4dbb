import { fetchStatus } from "@/core/constants";
import type { AppStore } from "@/core/store";
import { PaymentState } from "@/ui-mobile/enums";

/** A payment whose outcome is still unknown: nobody leaves then, and nobody pays again. */
export const isVerifying = (app: AppStore): boolean =>
  app.selectCurrentPaymentState() === PaymentState.PAYMENT_VERIFY &&
  app.selectPaymentFetchStatus() === fetchStatus.IN_PROGRESS;
