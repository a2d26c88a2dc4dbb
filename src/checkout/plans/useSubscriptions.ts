/*
 * Collects the data and callbacks for the screens that list and sell subscription plans. Store
 * values are combined with the school's settings, and two of them are adjusted before the screens
 * see them: the current course id and the payment status. Subscribing leads to the phone's store,
 * the checkout or the sign-in, depending on the school and the learner.
 */
import { useMemo } from "react";
import { isSoldInApp, type SetVariablePriceSummary } from "@/catalog";
import { getCustomerConfig } from "@/core/config";
import { fetchStatus } from "@/core/constants";
import { type AppStore, useAppStore, useStore } from "@/core/store";
import { safeJsonParse } from "@/core/utils";
import { getCurrentNavigationPath, navigateBack } from "@/navigation";
import { buyInPhoneStore, usePaymentCallbacks } from "@/product";
import {
  navigateToFastCheckout,
  navigateToSegments,
  navigateToSignin,
  navigateToSubscriptionPlans,
  pushCourseDetailsScreen,
} from "../navigation";

/** Whether the school lets learners choose their segment, such as an exam. */
function isSegmentChosen(): boolean {
  const { segment_enabled, learner_segment } = getCustomerConfig();
  // The setting is a JSON string. Selection has to be allowed explicitly: a missing value, or
  // anything other than true, counts as not allowed.
  const rules = safeJsonParse<{ allow_learner_selection?: boolean }>(learner_segment);
  return Boolean(segment_enabled) && rules?.allow_learner_selection === true;
}

function subscribe(app: AppStore, planId: number, priceId: number): void {
  if (isSoldInApp()) {
    // An in-app purchase uses the subscription id from the store and ignores the plan id and price
    // id that were passed in.
    void buyInPhoneStore(app, app.selectCurrentSubscriptionId());
  } else if (app.selectSharedIsUserLoggedIn() || getCustomerConfig().is_fast_checkout_enabled) {
    // With fast checkout enabled, visitors get here too, without signing in first.
    navigateToFastCheckout({ courseId: planId, priceId });
  } else {
    // The current path has to be saved before the navigation, because afterwards it would be the
    // path of the sign-in screen.
    void app.doSetPostSigninRoute(getCurrentNavigationPath());
    navigateToSignin();
  }
}

const createCallbacks = (app: AppStore) => ({
  navigateBack,
  navigateToSignIn: navigateToSignin,
  navigateToSegments,
  navigateToSubscriptionPlans,
  navigateToCourseDetails: pushCourseDetailsScreen,
  doSetVariablePrice: (plan: SetVariablePriceSummary, planId: number) => app.doSetVariablePrice(plan, planId),
  onSubscribe: (planId: number, priceId: number) => subscribe(app, planId, priceId),
  onSignOut: () => void app.doSignoutUser(),
});

export function useSubscriptions() {
  const app = useAppStore();
  const store = useStore(
    "selectSharedIsUserLoggedIn",
    "selectSubscriptionDetails",
    "selectSubscriptionFetchStatus",
    "selectSubscriptionError",
    "selectCurrentSubscriptionDetails",
    "selectSubscribedTierIds",
    "selectUnSubscribedTierIds",
    "selectMostPopularPlanId",
    "selectIsMasterPlanSubscribed",
    "selectIsCurrentCourseAvailableInPurchasedPlans",
    "selectPricing",
    "selectCurrentSubscriptionPricing",
    "selectPaymentFetchStatus",
    "selectCurrentCourseId",
    "selectCurrentCourseDetails",
    "selectCurrentFaqData",
  );
  const { addPurchaseListner, removePurchaseListner } = usePaymentCallbacks();
  // Keeps the callbacks the same between renders, so that effects which depend on them, such as
  // the one that adds the purchase listener, don't run again each time.
  const callbacks = useMemo(
    () => ({ ...createCallbacks(app), addPurchaseListner, removePurchaseListner }),
    [app, addPurchaseListner, removePurchaseListner],
  );
  // An id of 0 means that no course was viewed. If the store holds 12 and a tier has the id 12,
  // the result is 0, and no plan is reported as lacking that course.
  const { currentCourseId: id, subscriptionDetails: master } = store;
  // After the checkout of a plan, the store contains the plan's id instead of a course id.
  const currentCourseId = id === master.id || master.tiersData?.[id] ? 0 : id;
  // The subscription screens show the payment's status only for in-app purchases, which are made on these screens. All
  // other purchases are made on the checkout screen.
  const paymentFetchStatus = isSoldInApp() ? store.paymentFetchStatus : fetchStatus.IDLE;
  const school = { customerConfig: getCustomerConfig(), shouldShowSegmentSelection: isSegmentChosen() };
  // The adjusted values have to come after the store values, because the later spread entries win.
  return { data: { ...store, ...school, currentCourseId, paymentFetchStatus }, callbacks };
}

export type SubscriptionsView = ReturnType<typeof useSubscriptions>;
