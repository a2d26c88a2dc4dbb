import { fetchStatus, navigatorScreens as screens } from "@/core/constants";
import { type Bundle, createSelector } from "@/core/store";
import "./subscription/declarations";
import { doFetchSubscription } from "./subscription/fetchSubscription";
import { reducer } from "./subscription/reducer";
import { selectors } from "./subscription/selectors";

/** The school's subscription with its tiers, and which of them the learner has. */
export const subscriptionData: Bundle = {
  name: "subscriptionData",
  getReducer: () => reducer,
  // Whoever signs in on the page of a plan goes on looking at the same one.
  learnerState: { members: ["subscriptionDetails", "fetchStatus", "error", "isDirtyData"], stored: [] },
  ...selectors,
  doFetchSubscription,
  reactShouldFetchSubscription: createSelector(
    "selectNavigationCurrentScreen",
    "selectSubscriptionFetchStatus",
    "selectSubscriptionData",
    "selectUserSegmentId",
    (screen, status, { isDirtyData }, segmentId) => {
      const showsPlans = screen === screens.SUBSCRIPTIONS || screen === screens.SUBSCRIPTION_PLANS;
      const isDue = status === fetchStatus.IDLE || (status === fetchStatus.SUCCESS && isDirtyData);
      return showsPlans && isDue ? { actionCreator: "doFetchSubscription", args: [segmentId] } : undefined;
    },
  ),
};
