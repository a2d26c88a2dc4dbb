import type { Failed, RequestFailure } from "@/core/app-state";
import type { FetchStatus } from "@/core/constants";
import type { Bare } from "@/core/store";
import type { SubscriptionPlanDetails, SubscriptionTier } from "../../models/subscriptions";
import type { subscriptionActions as actions } from "./actions";
import type { PricedPlans } from "./answers";
import type { StoreOffers } from "./records";

/**
 * A subscription plan: the master plan, which includes all tiers, or one of these tiers. Empty until the
 * plans have loaded.
 */
export type PlanInView = Partial<SubscriptionPlanDetails>;

export interface Subscriptions {
  /** The master plan with its tiers. Empty until the plans have loaded. */
  subscriptionDetails: PlanInView;
  fetchStatus: FetchStatus;
  error: RequestFailure;
  currentSubscriptionId: number;
  /** Whether the plans are stale, for example because the learner has bought something since they were fetched. */
  isDirtyData: boolean;
  // The following members always keep their initial values. Use `subscriptionDetails` instead.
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
    /** The id of the plan on the current screen; 0 if there is none. */
    selectCurrentSubscriptionId: number;
    /**
     * The plan with the id `selectCurrentSubscriptionId`. Empty until the plans have loaded, and undefined if none of
     * them has this id.
     */
    selectCurrentSubscriptionDetails: PlanInView | undefined;
    selectSubscribedTierIds: number[];
    /** The most popular plans come first. */
    selectUnSubscribedTierIds: number[];
    /** Id of the most popular plan, or 0 if there is none. */
    selectMostPopularPlanId: number;
    selectIsMasterPlanSubscribed: boolean;
    selectIsCurrentCourseAvailableInPurchasedPlans: boolean;
    selectPlansContainingCurrentCourse: number[];
  }
  interface StoreActions {
    doFetchSubscription(segmentId?: number | null): Promise<void>;
  }
}
