import { fetchStatus, navigatorScreens as screens } from "@/core/constants";
import { type Bundle, createSelector } from "@/core/store";
import "./subscription/declarations";
import { doFetchSubscription } from "./subscription/fetchSubscription";
import { reducer } from "./subscription/reducer";
import { selectors } from "./subscription/selectors";

/** The school's subscription with its tiers, and the learner's access to them. */
export const subscriptionData: Bundle = {
  name: "subscriptionData",
  getReducer: () => reducer,
  // `currentSubscriptionId` is not reset at a sign-in, so that the learner stays on the same plan.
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
