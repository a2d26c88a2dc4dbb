import { stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    newsfeedData: Record<string, unknown>;
  }
}

/** The school's newsfeed. */
export const newsfeedData = stateBundle("newsfeedData", {});
