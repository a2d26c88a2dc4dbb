/*
 * Assembles one store bundle from the reducer, requests and reactors of `newsfeed-data`, and adds
 * plain selectors and the setters for the current category and tag. The setters only dispatch; the
 * reducer turns their actions into a new `newsfeedData` slice, which the selectors then read.
 * Learner data shares this slice with school and route data, so a new member with learner data
 * must also be named in `learnerState`.
 */
import type { Bundle } from "@/core/store";
import { newsfeedActions as actions } from "../newsfeed-data/constants";
import "../newsfeed-data/declarations";
import { reactors } from "../newsfeed-data/reactors";
import { reducer } from "../newsfeed-data/reducer";
import { requests } from "../newsfeed-data/requests";

/**
 * Contains the posts for widgets and for the screens with liked posts, live videos and answer explanations, and the
 * bookmarks of community posts.
 */
export const newsfeedData: Bundle = {
  name: "newsfeedData",
  // The reducer is handed over without an initial state, so the starting state has to come from
  // the reducer itself.
  getReducer: () => reducer,
  // These members are reset when the learner changes. The others belong to the school or to the current route.
  learnerState: {
    members: [
      "newsfeedAllPosts",
      "newsfeedPromosPosts",
      "currentNewsfeedPost",
      "newsfeedBookmarks",
      "newsfeedBookmarkPosts",
      "newsfeedLikes",
      "contentSignedUrl",
      "newsfeedState",
      "fetchStatus",
      "newsfeedPostFetchStatus",
      "error",
    ],
    stored: [],
  },
  // The selectors return the stored members without copying, so a result keeps its identity until
  // the reducer replaces that member.
  selectCurrentNewsfeedTagIds: (state) => state.newsfeedData.currentNewsfeedTagIds,
  selectNewsfeedBookmarks: (state) => state.newsfeedData.newsfeedBookmarks,
  selectNewsfeedBookmarkPosts: (state) => state.newsfeedData.newsfeedBookmarkPosts,
  selectNewsfeedLikes: (state) => state.newsfeedData.newsfeedLikes,
  selectNewsfeedAllPosts: (state) => state.newsfeedData.newsfeedAllPosts,
  selectNewsfeedPromosPosts: (state) => state.newsfeedData.newsfeedPromosPosts,
  selectCurrentNewsfeedPost: (state) => state.newsfeedData.currentNewsfeedPost,
  selectNewsfeedCategories: (state) => state.newsfeedData.newsfeedCategories,
  // The general `fetchStatus` and `newsfeedPostFetchStatus` are separate members, so a list and a
  // single post can be in different stages of loading.
  selectNewsfeedNewFetchStatus: (state) => state.newsfeedData.fetchStatus,
  selectNewsfeedPostFetchStatus: (state) => state.newsfeedData.newsfeedPostFetchStatus,
  selectNewsfeedState: (state) => state.newsfeedData.newsfeedState,
  selectNewsfeedNewError: (state) => state.newsfeedData.error,
  selectNewsfeedPostError: (state) => state.newsfeedData.newsfeedPostError,
  selectCurrentNewsfeedCategoryId: (state) => state.newsfeedData.currentNewsfeedCategoryId,
  selectCurrentNewsfeedPostId: (state) => state.newsfeedData.currentPostId,
  selectCurrentContentTypeId: (state) => state.newsfeedData.currentContentTypeId,
  selectCurrentPostType: (state) => state.newsfeedData.currentPostType,
  selectNewsfeedPostTypes: (state) => state.newsfeedData.newsfeedPostTypes,
  selectQuestionContentSignedUrl: (state) => state.newsfeedData.contentSignedUrl,
  ...requests,
  doSetCurrentNewsfeedCategory:
    (data) =>
    ({ dispatch }) =>
      void dispatch({ type: actions.SET_CURRENT_CATEGORY, data }),
  doSetNewsfeedTag:
    (data) =>
    ({ dispatch }) =>
      void dispatch({ type: actions.SET_CURRENT_TAG, data }),
  // Both values travel in one action, so no render can fall between the new category and the old
  // tag, as it could with two separate setter calls.
  doSetNewsfeedTagAndCategory:
    (category, tagId) =>
    ({ dispatch }) =>
      void dispatch({ type: actions.SET_CURRENT_TAG_AND_CATEGORY, data: { category, tagId } }),
  ...reactors,
};
