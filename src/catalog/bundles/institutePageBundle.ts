import { stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    InstitutePageData: Record<string, unknown>;
  }
}

/** The page about the school. */
export const InstitutePageData = stateBundle("InstitutePageData", {});
