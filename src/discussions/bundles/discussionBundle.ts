import { stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    discussions: Record<string, unknown>;
  }
}

/** Discussions of courses, lessons and posts. */
export const discussionBundle = () => stateBundle("discussions", {});
