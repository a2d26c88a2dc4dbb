import { stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    notesAndBookmark: Record<string, unknown>;
  }
}

/** The learner's notes and bookmarks. */
export const notesAndBookmark = () => stateBundle("notesAndBookmark", {});
