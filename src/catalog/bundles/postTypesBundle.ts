import { stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    postTypesBundle: Record<string, unknown>;
  }
}

/** Kinds of posts on the dashboard. */
export const postTypesBundle = stateBundle("postTypesBundle", {});
