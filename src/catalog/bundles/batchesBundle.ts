import { stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    batchesBundle: Record<string, unknown>;
  }
}

/** Batches and their schedules. */
export const batchesBundle = stateBundle("batchesBundle", {});
