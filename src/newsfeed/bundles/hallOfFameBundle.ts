import { stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    hallOfFameBundle: Record<string, unknown>;
  }
}

/** The school's hall of fame. */
export const hallOfFameBundle = stateBundle("hallOfFameBundle", {});
