import type { Bundle } from "@/core/store";
import { creators } from "../engine/actions";
import "../engine/declarations";
import { reactors } from "../engine/reactors";
import { reducer } from "../engine/reducer";
import { requests } from "../engine/requests";
import { selectors } from "../engine/selectors";

/** The test that is taken, or whose solutions are read. */
export const testPlayer: Bundle = {
  name: "testplayer",
  getReducer: () => reducer,
  learnerState: "all",
  ...selectors,
  ...creators,
  ...requests,
  ...reactors,
};
