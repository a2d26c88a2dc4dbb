import { stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    tagData: Record<string, unknown>;
  }
}

/** Tags of posts. */
export const tagData = stateBundle("tagData", {});
