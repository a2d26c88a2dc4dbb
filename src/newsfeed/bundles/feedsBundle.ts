import type { Bundle } from "@/core/store";
import { FEEDS_ACTIONS as actions } from "../feeds/constants";
import "../feeds/declarations";
import type { FeedsState } from "../feeds/models";
import { reactors } from "../feeds/reactors";
import { reducer } from "../feeds/reducer";
import { requests } from "../feeds/requests";
import { selectors } from "../feeds/selectors";

/** Posts for the newsfeed itself: all posts, the posts of a type, a single post and the bookmarks. */
export const FeedsBundle = (initialState?: FeedsState): Bundle => ({
  name: "feedsData",
  // All state is reset when the learner changes, because each page of posts contains the learner's likes and bookmarks.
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
