import { stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    courseCompletionStats: Record<string, unknown>;
  }
}

/** Completed lessons of each course. */
export const courseCompletionStatsBundle = stateBundle("courseCompletionStats", {});
