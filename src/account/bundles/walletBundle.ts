import { stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    walletBundle: Record<string, unknown>;
  }
}

/** The learner's wallet. */
export const walletBundle = stateBundle("walletBundle", {});
