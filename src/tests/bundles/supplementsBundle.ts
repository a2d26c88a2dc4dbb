import { stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    supplements: Record<string, unknown>;
  }
}

/** Lessons that supplement a test. */
export const supplementsBundle = stateBundle("supplements", {});
