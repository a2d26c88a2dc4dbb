/*
 * Declares the `leaderBoard` state and creates its bundle, initially empty.
 */
import { stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    leaderBoard: Record<string, unknown>;
  }
}

/** Leaderboards of tests. */
export const leaderBoardBundle = stateBundle("leaderBoard", {});
