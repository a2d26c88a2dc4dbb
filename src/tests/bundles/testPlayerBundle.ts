import { stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    testplayer: Record<string, unknown>;
  }
}

/** The test being taken. */
export const testPlayer = stateBundle("testplayer", {});
