import { stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    seoAndIdMappingData: Record<string, unknown>;
  }
}

/** Readable product names and their ids. */
export const seoAndIdMappingBundle = stateBundle("seoAndIdMappingData", {});
