import { stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    recentlyAddedLessonsData: Record<string, unknown>;
  }
}

/** Lessons added lately. */
export const recentlyAddedLessonBundle = stateBundle("recentlyAddedLessonsData", {});
