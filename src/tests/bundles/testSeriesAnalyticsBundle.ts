/*
 * Declares the `testSeriesAnalyticsBundle` state, named like its export, and creates it empty.
 */
import { stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    testSeriesAnalyticsBundle: Record<string, unknown>;
  }
}

/** Statistics of test series. */
export const testSeriesAnalyticsBundle = stateBundle("testSeriesAnalyticsBundle", {});
