import { stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    deepLinkPushData: object;
  }
}

/** Links and push messages waiting to be opened. */
export const deeplinkPushBundle = stateBundle("deepLinkPushData", {});
