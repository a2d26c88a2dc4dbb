import type { Bundle } from "@/core/store";
import { creators } from "./attempt/actions";
import "./attempt/declarations";
import { reactors } from "./attempt/reactors";
import { reducer } from "./attempt/reducer";
import { requests } from "./attempt/requests";
import { selectors } from "./attempt/selectors";

/** State of the test that is being taken, or whose solutions are shown. */
export const testPlayer: Bundle = {
  name: "testplayer",
  getReducer: () => reducer,
  learnerState: "all",
  ...selectors,
  ...creators,
  ...requests,
  ...reactors,
};
