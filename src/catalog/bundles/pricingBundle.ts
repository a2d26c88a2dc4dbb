import { type Bundle, doNothing, stateBundle } from "@/core/store";
import type { PricingSummary, SetVariablePriceSummary } from "../models/pricing";

declare global {
  interface StoreStates {
    pricingBundle: { coursePricing: Record<number, PricingSummary> };
  }
  interface StoreSelectors {
    /** By product. */
    selectPricing: Record<number, PricingSummary>;
    /** Of the product in view. */
    selectCurrentCoursePricing: PricingSummary | null;
    selectCurrentSubscriptionPricing: PricingSummary | null;
  }
  interface StoreActions {
    /** Chooses a plan for a product. */
    doSetVariablePrice(plan: SetVariablePriceSummary, productId: number): void;
  }
}

/** Prices of products. */
export const pricingBundle = (): Bundle => ({
  ...stateBundle("pricingBundle", { coursePricing: {} }),
  selectPricing: (state) => state.pricingBundle.coursePricing,
  selectCurrentCoursePricing: () => null,
  selectCurrentSubscriptionPricing: () => null,
  doSetVariablePrice: doNothing,
});
