import { stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    categoryBundle: Record<string, unknown>;
  }
}

/** Categories of products and posts. */
export const categoryBundle = stateBundle("categoryBundle", {});
