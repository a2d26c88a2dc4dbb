import { stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    pageVisitTrackerData: Record<string, unknown>;
  }
}

/** Time spent on each screen. */
export const pageVisitTrackerBundle = stateBundle("pageVisitTrackerData", {});
