import { stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    resumeMediaData: Record<string, unknown>;
  }
}

/** Where each lesson was left. */
export const resumeMediaBundle = () => stateBundle("resumeMediaData", {});
