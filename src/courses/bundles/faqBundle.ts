import { type Bundle, stateBundle } from "@/core/store";
import type { FaqRecord } from "../models/extras";

declare global {
  interface StoreStates {
    faqBundle: { faqDetails: Record<number, FaqRecord> };
  }
  interface StoreSelectors {
    /** Of the product or the subscription in view. */
    selectCurrentFaqData: FaqRecord | null | undefined;
  }
}

/** Questions and answers about products. */
export const faqBundle = (): Bundle => ({
  ...stateBundle("faqBundle", { faqDetails: {} }),
  selectCurrentFaqData: () => null,
});
