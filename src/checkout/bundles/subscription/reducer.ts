import {
  appConfigApiActions,
  fetchStatus,
  notifications,
  navigatorScreens as screens,
} from "@/core/constants";
import type { Action } from "@/core/store";
import type { NavigationChange } from "@/navigation";
import { subscriptionActions as actions } from "./actions";
import type { Subscriptions } from "./declarations";
import { toSubscription } from "./records";

const initial: Subscriptions = {
  subscriptionDetails: {},
  subscriptionId: 0,
  selectedSubscriptionPlanId: 0,
  subscriptionTiers: {},
  subscriptionTierIds: [],
  subscriptionState: 0,
  fetchStatus: fetchStatus.IDLE,
  error: { errorCode: 0, errorMessage: "" },
  currentSubscriptionId: 0,
  isDirtyData: false,
};

/**
 * Resets the fetch status, so that each visit to a screen with plans fetches the plans again. Other screens,
 * such as the checkout, keep `currentSubscriptionId`.
 */
function moveOn(state: Subscriptions, { currentScreen, params }: NavigationChange): Subscriptions {
  const showsPlans = currentScreen === screens.SUBSCRIPTIONS || currentScreen === screens.SUBSCRIPTION_PLANS;
  const currentSubscriptionId = showsPlans
    ? Number(params?.subscriptionId) || 0
    : state.currentSubscriptionId;
  const isSame =
    state.fetchStatus === fetchStatus.IDLE && currentSubscriptionId === state.currentSubscriptionId;
  return isSame ? state : { ...state, fetchStatus: fetchStatus.IDLE, currentSubscriptionId };
}

export function reducer(state: Subscriptions = initial, action: Action): Subscriptions {
  switch (action.type) {
    case actions.SUBSCRIPTION_FETCH_REQUEST:
      // `isDirtyData` is reset now and not when the response arrives, because a purchase that is made in the meantime
      // sets it again and makes the response stale.
      return { ...state, fetchStatus: fetchStatus.IN_PROGRESS, isDirtyData: false };
    case actions.SUBSCRIPTION_FETCH_SUCCESS:
      return {
        ...state,
        fetchStatus: fetchStatus.SUCCESS,
        subscriptionDetails: toSubscription(action.plans, action.offers),
      };
    case actions.SUBSCRIPTION_FETCH_FAILURE:
      return { ...state, fetchStatus: fetchStatus.FAILED, error: action.error };
    case notifications.NAVIGATION_CHANGED:
      return moveOn(state, action);
    case notifications.DATA_EXPIRED:
      return { ...state, isDirtyData: true };
    case appConfigApiActions.SESSION_LOCATION_INFO_FETCH_SUCCESS:
      return action.arePricesStale ? { ...state, isDirtyData: true } : state;
    default:
      return state;
  }
}
