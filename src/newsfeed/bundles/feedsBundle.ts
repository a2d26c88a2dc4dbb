import { type Bundle, stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    feedsData: { currentSelectedCategoryId: number };
  }
  interface StoreSelectors {
    /** 0 for all. */
    selectFeedsCurrentSelectedCategoryId: number;
  }
}

/** Posts by type. */
export const FeedsBundle = (): Bundle => ({
  ...stateBundle("feedsData", { currentSelectedCategoryId: 0 }),
  selectFeedsCurrentSelectedCategoryId: (state) => state.feedsData.currentSelectedCategoryId,
});
