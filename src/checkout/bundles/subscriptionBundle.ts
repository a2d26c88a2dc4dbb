import { stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    subscriptionData: Record<string, unknown>;
  }
}

/** Subscription plans and prices. */
export const subscriptionData = stateBundle("subscriptionData", {});
