import { stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    recentsBundle: Record<string, unknown>;
  }
}

/** Products opened lately. */
export const recentsBundle = stateBundle("recentsBundle", {});
