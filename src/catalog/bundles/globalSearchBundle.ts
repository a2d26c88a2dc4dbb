import { stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    globalSearchBundle: Record<string, unknown>;
  }
}

/** The search over everything. */
export const globalSearchBundle = stateBundle("globalSearchBundle", {});
