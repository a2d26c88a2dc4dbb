import { stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    communityBundle: Record<string, unknown>;
  }
}

/** Communities, their posts and members. */
export const communityBundle = stateBundle("communityBundle", {});
