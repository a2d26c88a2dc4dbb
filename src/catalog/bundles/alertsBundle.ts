import { stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    alertsBundle: Record<string, unknown>;
  }
}

/** Upcoming live classes and their alerts. */
export const alertsBundle = stateBundle("alertsBundle", {});
