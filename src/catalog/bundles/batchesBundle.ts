import { type Bundle, stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    batchesBundle: { currentBatchSeo: string };
  }
  interface StoreSelectors {
    /** The name in links of the batch in view; empty for none. */
    selectCurrentBatchSeo: string;
  }
}

/** Batches and their schedules. */
export const batchesBundle: Bundle = {
  ...stateBundle("batchesBundle", { currentBatchSeo: "" }),
  selectCurrentBatchSeo: (state) => state.batchesBundle.currentBatchSeo,
};
