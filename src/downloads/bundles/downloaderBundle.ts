import { stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    downloadData: Record<string, unknown>;
  }
}

/** Lessons kept on the device. */
export const downloaderBundle = stateBundle("downloadData", {});
