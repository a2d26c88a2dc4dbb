import { stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    pricingBundle: Record<string, unknown>;
  }
}

/** Prices of products. */
export const pricingBundle = () => stateBundle("pricingBundle", {});
