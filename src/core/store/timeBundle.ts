import type { Bundle } from "./types";

/** The store's clock: the time of the latest action. */
export const appTimeBundle: Bundle = {
  name: "appTime",
  getReducer: () => () => Date.now(),
  selectAppTime: (state) => state.appTime,
};
