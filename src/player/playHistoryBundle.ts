import type { Bundle } from "@/core/store";
import { getBandwidthHistory } from "./core/diagnostics";

declare global {
  interface StoreServices {
    /** Returns the latest bandwidth measurements as JSON. */
    getBandwidthHistory: typeof getBandwidthHistory;
  }
}

/** Provides the player's bandwidth history to the other store bundles. */
export const playHistoryBundle: Bundle = {
  name: "playHistory",
  getExtraArgs: () => ({ getBandwidthHistory }),
};
