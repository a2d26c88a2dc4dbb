import { getInAppPurchaseDetails, isSoldInApp, segmentQuery } from "@/catalog";
import { run } from "@/core/app-state";
import { getCustomerConfig } from "@/core/config";
import type { ApiResult } from "@/core/http";
import type { ActionContext } from "@/core/store";
import { isWebPlatformBasedApp } from "@/core/utils";
import { pricingActions } from "@/courses";
import { API_URLS, subscriptionActions as actions } from "./actions";
import {
  filterSubscriptionDataByVariablePrices,
  type PlansAnswer,
  type PricedPlans,
  type PricesAnswer,
} from "./answers";
import type { StoreOffers } from "./records";

interface Fetched {
  plans: PricedPlans;
  offers: StoreOffers;
}

async function offersOf({ in_app_purchases }: PricedPlans): Promise<StoreOffers> {
  const entries = in_app_purchases ?? [];
  return {
    entries: Object.fromEntries(entries.map((entry) => [entry.course_id, entry])),
    details: await getInAppPurchaseDetails({ in_app_purchases: entries }).catch(() => ({})),
  };
}

const reportAs = (name: string) => (error: unknown) => {
  console.log(`${name} fetch error `, error);
  throw error;
};

async function request({ httpApi }: ActionContext, segmentId?: number | null): Promise<ApiResult<Fetched>> {
  const query = {
    school_id: getCustomerConfig().SCHOOL_ID,
    ...segmentQuery(segmentId),
    ...(isSoldInApp() && !isWebPlatformBasedApp && { is_in_app: true }),
  };
  const { response: prices } = await httpApi
    .get<PricesAnswer>(API_URLS.SUBSCRIPTION_API, query)
    .catch(reportAs("subscription"));
  const address = `${API_URLS.SUBSCRIPTION_API}/${prices.subscription.id}`;
  const { response, isOutdated } = await httpApi
    .get<PlansAnswer>(address, query)
    .catch(reportAs("subscription plans"));
  const plans = filterSubscriptionDataByVariablePrices(response, prices);
  return { response: { plans, offers: await offersOf(plans) }, isOutdated };
}

/** Sends the price of each plan to the store bundle that holds the prices of all products. */
function tellPrices({ dispatch }: ActionContext, { plans, offers }: Fetched): void {
  for (const response of [plans.subscription, ...plans.tiers])
    try {
      dispatch({
        type: pricingActions.UPDATE_PRICING_MODEL,
        response,
        InAppPurchaseData: offers.details,
        AllInAppCourseData: offers.entries,
      });
    } catch (error) {
      console.log("update pricing error ", error);
    }
}

/**
 * Fetches the school's subscription with its tiers. The prices are stored before the plans, so that the prices are
 * already known when the plans appear.
 */
export const doFetchSubscription = (segmentId?: number | null) => (context: ActionContext) =>
  run<Fetched>(context, {
    start: { type: actions.SUBSCRIPTION_FETCH_REQUEST },
    key: segmentId,
    // After a purchase, the plans are marked as dirty. A request that was sent before the purchase may still be
    // pending, and its response must not be reused.
    isAnew: context.getState().subscriptionData.isDirtyData,
    request: () => request(context, segmentId),
    succeed: (fetched) => {
      tellPrices(context, fetched);
      return { type: actions.SUBSCRIPTION_FETCH_SUCCESS, ...fetched };
    },
    fail: (error) => ({ type: actions.SUBSCRIPTION_FETCH_FAILURE, error }),
  });
