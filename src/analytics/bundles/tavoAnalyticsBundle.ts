import { stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    tavoAnalyticsData: Record<string, unknown>;
  }
}

/** Learning events waiting to be sent. */
export const tavoAnalyticsData = stateBundle("tavoAnalyticsData", {});
