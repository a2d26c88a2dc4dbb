import { stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    reviewBundle: Record<string, unknown>;
  }
}

/** Reviews of courses and of the school. */
export const reviewBundle = stateBundle("reviewBundle", {});
