import { stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    payment: Record<string, unknown>;
  }
}

/** Order, coupon and payment. */
export const paymentBundleNew = stateBundle("payment", {});
