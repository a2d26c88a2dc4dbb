import { stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    certificateBundle: Record<string, unknown>;
  }
}

/** Certificates of finished courses. */
export const certificateBundle = stateBundle("certificateBundle", {});
