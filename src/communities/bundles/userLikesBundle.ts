import { stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    userLikesData: Record<string, unknown>;
  }
}

/** What the learner likes. */
export const userLikesData = stateBundle("userLikesData", {});
