import { stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    settingsData: Record<string, unknown>;
  }
}

/** The learner's settings. */
export const settingsBundle = stateBundle("settingsData", {});
