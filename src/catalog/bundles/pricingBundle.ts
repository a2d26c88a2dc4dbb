/*
 * Holds the price of each known product and the plan that the learner has picked for it. Whole
 * price lists arrive with `SET_PRICING_MODEL`, a single product with `UPDATE_PRICING_MODEL`, and a
 * picked plan through `doSetVariablePrice`. Picks are stored apart from the prices, so that they
 * are still known when a product's price is built again. The selectors for the current course and
 * subscription look up one entry by id.
 */
import { getCustomerConfig } from "@/core/config";
import { appConfigApiActions, notifications, VALIDITY_UPDATE_SUCCESS } from "@/core/constants";
import { type Action, type Bare, type Bundle, createSelector } from "@/core/store";
import { pricingActions as actions, variablePricingActions } from "@/courses";
import type { PricingSummary, SetVariablePriceSummary } from "../models/pricing";
import { asListed, type Prices, setPricingModel } from "../pricing/setPricingModel";
import { setSelectedVariablePricing, updatePricingModel } from "../pricing/updatePricingModel";
import type { CatalogAnswer, PricingsAnswer } from "../products/answers";

interface Pricing {
  /**
   * Keyed by product id. A product without an entry has no known price, which the selectors for
   * the current product report as null.
   */
  coursePricing: Prices;
  /** The ids of the plans that the learner has picked, by product id. */
  picks: Record<number, number>;
}

declare global {
  interface StoreStates {
    pricingBundle: Pricing;
  }
  interface StoreSelectors {
    selectPricingBundle: Pricing;
    /** Prices by product id. */
    selectPricing: Record<number, PricingSummary>;
    selectCurrentCoursePricing: PricingSummary | null;
    selectCurrentSubscriptionPricing: PricingSummary | null;
  }
  interface StoreActions {
    /** Selects a pricing plan for a product. */
    doSetVariablePrice(plan: SetVariablePriceSummary, productId: number): void;
  }
  interface StoreMessages {
    [actions.SET_PRICING_MODEL]: {
      response: CatalogAnswer;
      InAppPurchaseData: Parameters<typeof setPricingModel>[2];
      productPricings: PricingsAnswer;
    };
    [actions.UPDATE_PRICING_MODEL]: {
      response: Parameters<typeof updatePricingModel>[0];
      InAppPurchaseData?: Parameters<typeof updatePricingModel>[2];
      AllInAppCourseData?: Parameters<typeof updatePricingModel>[3];
    };
    [variablePricingActions.SET_VARIABLE_PRICING]: {
      payload: { data: SetVariablePriceSummary; id: number };
    };
    [VALIDITY_UPDATE_SUCCESS]: Bare;
  }
}

const initial: Pricing = { coursePricing: {}, picks: {} };

function reducer(state: Pricing = initial, action: Action): Pricing {
  switch (action.type) {
    case actions.SET_PRICING_MODEL: {
      const { response, InAppPurchaseData, productPricings } = action;
      return {
        ...state,
        coursePricing: setPricingModel(response, state.coursePricing, InAppPurchaseData, productPricings),
      };
    }
    case actions.UPDATE_PRICING_MODEL: {
      // The stored pick goes along as the last argument, because the response describes the
      // product and not the learner's choice. It is undefined if no plan has been picked for this
      // id.
      const { response, InAppPurchaseData, AllInAppCourseData } = action;
      return {
        ...state,
        coursePricing: updatePricingModel(
          response,
          state.coursePricing,
          InAppPurchaseData,
          AllInAppCourseData,
          state.picks[response.id],
        ),
      };
    }
    case variablePricingActions.SET_VARIABLE_PRICING: {
      // The choice is written to both fields: to the price that is shown now, and to `picks` for
      // later updates. Plan 31 for product 7 gives `picks[7] === 31`; a plan without a `priceId`
      // is stored as 0.
      const { data, id } = action.payload;
      return {
        coursePricing: setSelectedVariablePricing(data, id, state.coursePricing),
        picks: { ...state.picks, [id]: data.priceId ?? 0 },
      };
    }
    case notifications.USER_SIGNEDOUT:
      // Picks belong to the learner who signs out, while the prices stay available to the next
      // viewer.
      return { ...state, picks: {} };
    case notifications.CLEAR_CACHE:
      return action.isRefresh ? { ...state, coursePricing: asListed(state.coursePricing) } : initial;
    // Prices depend on the viewer's location. Stale prices stay visible until new ones have been fetched.
    case appConfigApiActions.SESSION_LOCATION_INFO_FETCH_SUCCESS:
      return action.arePricesStale ? { ...state, coursePricing: asListed(state.coursePricing) } : state;
    default:
      return state;
  }
}

export const pricingBundle = (): Bundle => ({
  name: "pricingBundle",
  getReducer: () => reducer,
  selectPricingBundle: (state) => state.pricingBundle,
  selectPricing: (state) => state.pricingBundle.coursePricing,
  selectCurrentCoursePricing: createSelector(
    "selectCurrentBundleId",
    "selectCurrentCourseId",
    "selectPricing",
    (bundleId, courseId, prices) => {
      // If the school only accepts one-time payments, a course inside a bundle shows the bundle's price.
      const isBundle = bundleId && (!courseId || getCustomerConfig().pricing_model === "one_time_payment");
      // With bundle 5 and course 9, the key is 5 for a school with one-time payments and 9 for
      // other schools. Bundle 5 without a course gives 5 in both cases.
      return prices[isBundle ? bundleId : courseId] ?? null;
    },
  ),
  selectCurrentSubscriptionPricing: createSelector(
    "selectCurrentSubscriptionId",
    "selectPricing",
    (id, prices) => prices[id] ?? null,
  ),
  // The choice is stored first, so that whatever reacts to `VALIDITY_UPDATE_SUCCESS` already finds
  // the new price in the state.
  doSetVariablePrice:
    (data, id) =>
    ({ dispatch }) => {
      dispatch({ type: variablePricingActions.SET_VARIABLE_PRICING, payload: { data, id } });
      dispatch({ type: VALIDITY_UPDATE_SUCCESS });
    },
});
