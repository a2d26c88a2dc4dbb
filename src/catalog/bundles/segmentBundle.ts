import { stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    segmentData: Record<string, unknown>;
  }
}

/** What the learner came to learn. */
export const segmentBundle = stateBundle("segmentData", {});
