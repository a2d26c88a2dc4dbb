import { stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    address: Record<string, unknown>;
  }
}

/** Billing and shipping addresses. */
export const address = stateBundle("address", {});
