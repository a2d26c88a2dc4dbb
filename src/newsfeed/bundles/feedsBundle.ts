import type { Bundle } from "@/core/store";
import { FEEDS_ACTIONS as actions } from "../feeds/constants";
import "../feeds/declarations";
import type { FeedsState } from "../feeds/models";
import { reactors } from "../feeds/reactors";
import { reducer } from "../feeds/reducer";
import { requests } from "../feeds/requests";
import { selectors } from "../feeds/selectors";

/** The school's posts: all of them, those of one type, one whole, and the learner's bookmarks. */
export const FeedsBundle = (initialState?: FeedsState): Bundle => ({
  name: "feedsData",
  // Each page of posts tells what the learner likes and has kept.
  learnerState: "all",
  getReducer:
    () =>
    (state = initialState, action) =>
      reducer(state, action),
  ...selectors,
  ...requests,
  ...reactors,
  doSetCurrentFeedsSelectedCategory:
    (data) =>
    ({ dispatch }) =>
      void dispatch({ type: actions.SET_FEEDS_CATEGORY_ID, data }),
  doSetCurrentFeedsSlugId:
    (data) =>
    ({ dispatch }) =>
      void dispatch({ type: actions.SET_FEEDS_CURRENT_SLUG_ID, data }),
});
