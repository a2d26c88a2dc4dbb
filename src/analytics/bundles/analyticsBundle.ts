import { stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    analyticsData: Record<string, unknown>;
  }
}

/** Watch time waiting to be reported. */
export const analyticsBundle = stateBundle("analyticsData", {});
