import type { Bundle } from "./types";

/** A bundle that keeps its place and its state's key in the store until its feature has something to do. */
export const stateBundle = <State extends object>(name: string, initial: State): Bundle => ({
  name,
  getReducer:
    () =>
    (state: State = initial) =>
      state,
});
