import { stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    promoBundle: Record<string, unknown>;
  }
}

/** Promoted posts. */
export const promoBundle = stateBundle("promoBundle", {});
