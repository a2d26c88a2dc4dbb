import { stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    referralBundle: Record<string, unknown>;
  }
}

/** Invited friends and their rewards. */
export const referralBundle = stateBundle("referralBundle", {});
