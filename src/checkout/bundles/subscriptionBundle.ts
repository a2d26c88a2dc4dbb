import { type Bundle, stateBundle } from "@/core/store";
import type { SubscriptionPlanDetails } from "../models/subscriptions";

interface Subscriptions {
  /** Empty until they are fetched. */
  subscriptionDetails: Partial<SubscriptionPlanDetails>;
  currentSubscriptionId: number;
}

declare global {
  interface StoreStates {
    subscriptionData: Subscriptions;
  }
  interface StoreSelectors {
    selectSubscriptionDetails: Partial<SubscriptionPlanDetails>;
    /** The plan that a subscription screen shows; 0 for none. */
    selectCurrentSubscriptionId: number;
  }
}

const initial: Subscriptions = { subscriptionDetails: {}, currentSubscriptionId: 0 };

/** Subscription plans and prices. */
export const subscriptionData: Bundle = {
  ...stateBundle("subscriptionData", initial),
  selectSubscriptionDetails: (state) => state.subscriptionData.subscriptionDetails,
  selectCurrentSubscriptionId: (state) => state.subscriptionData.currentSubscriptionId,
};
