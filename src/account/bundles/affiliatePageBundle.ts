import { stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    AffiliatePageData: Record<string, unknown>;
  }
}

/** The learner as an affiliate. */
export const AffiliatePageData = stateBundle("AffiliatePageData", {});
