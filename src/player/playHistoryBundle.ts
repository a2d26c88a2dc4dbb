import type { Bundle } from "@/core/store";
import { getBandwidthHistory } from "./core/diagnostics";

declare global {
  interface StoreServices {
    /** How fast lessons came lately, as JSON. */
    getBandwidthHistory: typeof getBandwidthHistory;
  }
}

/** Lends what players noted to those who report it. */
export const playHistoryBundle: Bundle = {
  name: "playHistory",
  getExtraArgs: () => ({ getBandwidthHistory }),
};
