import type { Failed, RequestFailure } from "@/core/app-state";
import type { FetchStatus } from "@/core/constants";
import type { Bare } from "@/core/store";
import type { SubscriptionPlanDetails, SubscriptionTier } from "../../models/subscriptions";
import type { subscriptionActions as actions } from "./actions";
import type { PricedPlans } from "./answers";
import type { StoreOffers } from "./records";

/** The whole subscription or one of its tiers; empty until plans are fetched. */
export type PlanInView = Partial<SubscriptionPlanDetails>;

export interface Subscriptions {
  /** Empty until they are fetched. */
  subscriptionDetails: PlanInView;
  fetchStatus: FetchStatus;
  error: RequestFailure;
  currentSubscriptionId: number;
  /** Something was bought since the plans were asked for. */
  isDirtyData: boolean;
  // Never set: what belongs to them stands in the details.
  subscriptionId: number;
  selectedSubscriptionPlanId: number;
  subscriptionTiers: Record<number, SubscriptionTier>;
  subscriptionTierIds: number[];
  subscriptionState: number;
}

declare global {
  interface StoreMessages {
    [actions.SUBSCRIPTION_FETCH_REQUEST]: Bare;
    [actions.SUBSCRIPTION_FETCH_SUCCESS]: { plans: PricedPlans; offers: StoreOffers };
    [actions.SUBSCRIPTION_FETCH_FAILURE]: Failed;
  }
  interface StoreStates {
    subscriptionData: Subscriptions;
  }
  interface StoreSelectors {
    selectSubscriptionData: Subscriptions;
    selectSubscriptionDetails: PlanInView;
    selectSubscriptionFetchStatus: FetchStatus;
    selectSubscriptionError: RequestFailure;
    selectSubscriptionState: number;
    selectSubscriptionTiers: Record<number, SubscriptionTier>;
    selectSubscriptionTierIds: number[];
    selectSelectedSubscriptionPlanId: number;
    /** The plan that a subscription screen shows; 0 for none. */
    selectCurrentSubscriptionId: number;
    /** Nothing where no plan has the current id. */
    selectCurrentSubscriptionDetails: PlanInView | undefined;
    selectSubscribedTierIds: number[];
    /** The most popular ones lead. */
    selectUnSubscribedTierIds: number[];
    /** 0 for none. */
    selectMostPopularPlanId: number;
    selectIsMasterPlanSubscribed: boolean;
    selectIsCurrentCourseAvailableInPurchasedPlans: boolean;
    selectPlansContainingCurrentCourse: number[];
  }
  interface StoreActions {
    doFetchSubscription(segmentId?: number | null): Promise<void>;
  }
}
