import { stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    supportData: Record<string, unknown>;
  }
}

/** Support tickets. */
export const supportBundle = stateBundle("supportData", {});
