import { stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    testResult: Record<string, unknown>;
  }
}

/** Results of tests. */
export const testResultBundle = stateBundle("testResult", {});
