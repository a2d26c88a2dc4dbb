import { stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    PaymentHistoryData: Record<string, unknown>;
  }
}

/** Payouts to affiliates. */
export const PaymentHistoryData = stateBundle("PaymentHistoryData", {});
