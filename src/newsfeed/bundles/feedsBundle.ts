import { stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    feedsData: Record<string, unknown>;
  }
}

/** Posts by type. */
export const FeedsBundle = () => stateBundle("feedsData", {});
