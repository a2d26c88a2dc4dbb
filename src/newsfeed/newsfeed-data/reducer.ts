import { setNewsfeedPostTypes } from "@/catalog";
import { fetchStatus, likeContentTypes, notifications } from "@/core/constants";
import type { Action } from "@/core/store";
import { newsfeedActions as actions, NewsfeedStates as steps } from "./constants";
import * as marks from "./conversion/marks";
import { setPostDetails } from "./conversion/postDetails";
import { setNewsfeedPosts } from "./conversion/posts";
import { onNavigation } from "./moving";
import { NewsFeedInitialState, type NewsfeedData, noPosts } from "./state";

const { IDLE, IN_PROGRESS, SUCCESS, FAILED } = fetchStatus;

type Change = (state: NewsfeedData, action: Action) => Partial<NewsfeedData>;

const start =
  (change: Partial<NewsfeedData> = {}): Change =>
  () => ({ fetchStatus: IN_PROGRESS, ...change });
const fail: Change = (_, { data }) => ({ fetchStatus: FAILED, error: data });

const withPage = (state: NewsfeedData, { data, screen }: Action) =>
  setNewsfeedPosts(data, state.newsfeedAllPosts, {
    newsfeedState: data.newsfeedState,
    screen,
    contentKind: state.currentContentTypeId,
  });

/** Other things that can be liked count for themselves. */
const ifPost =
  (change: Change): Change =>
  (state, action) =>
    action.contentType === likeContentTypes.NEWSFEED ? change(state, action) : {};

/** What a screen has asked for. */
const answers: Record<string, Change> = {
  [actions.POSTS_FETCH_REQUEST]: start({ newsfeedState: steps.FETCH_ALL_POSTS }),
  [actions.POSTS_FETCH_SUCCESS]: (state, action) => ({
    fetchStatus: SUCCESS,
    newsfeedAllPosts: withPage(state, action),
    newsfeedBookmarks: marks.setAllNewsfeedBookmarks(action.data, state.newsfeedBookmarks),
    newsfeedLikes: marks.setAllNewsfeedLikes(action.data, state.newsfeedLikes),
  }),
  [actions.POSTS_FETCH_FAILURE]: fail,
  [actions.PROMOS_POSTS_FETCH_REQUEST]: start({ newsfeedState: steps.FETCH_PROMOS_POSTS }),
  [actions.PROMOS_POSTS_FETCH_SUCCESS]: (state, action) => ({
    fetchStatus: SUCCESS,
    newsfeedState: steps.FETCH_PROMOS_POSTS,
    ...(action.data && { newsfeedPromosPosts: withPage(state, action) }),
  }),
  [actions.PROMOS_POSTS_FETCH_FAILURE]: fail,
  [actions.CATEGORIES_FETCH_REQUEST]: start(),
  [actions.CATEGORIES_FETCH_SUCCESS]: (_, { data }) => ({
    fetchStatus: IDLE,
    newsfeedState: steps.FETCH_CATEGORIES,
    newsfeedCategories: marks.setNewsfeedCategories(data),
  }),
  [actions.CATEGORIES_FETCH_FAILURE]: fail,
  [actions.POST_TYPES_FETCH_REQUEST]: start(),
  [actions.POST_TYPES_FETCH_SUCCESS]: (_, { data }) => ({
    fetchStatus: IDLE,
    newsfeedState: steps.INITIAL,
    ...(data && { newsfeedPostTypes: setNewsfeedPostTypes(data) }),
  }),
  [actions.POST_TYPES_FETCH_FAILURE]: fail,
  [actions.BOOKMARKS_FETCH_REQUEST]: start(),
  [actions.BOOKMARKS_FETCH_SUCCESS]: (state, { data }) => ({
    fetchStatus: IDLE,
    newsfeedState: steps.FETCH_POST_TYPES,
    newsfeedBookmarks: marks.setNewsfeedBookmarks(data, state.newsfeedBookmarks),
    newsfeedBookmarkPosts: marks.setNewsfeedBookmarkPosts(data, state.newsfeedBookmarkPosts),
  }),
  [actions.BOOKMARKS_FETCH_SKIP]: () => ({ fetchStatus: IDLE, newsfeedState: steps.FETCH_POST_TYPES }),
  [actions.BOOKMARKS_FETCH_FAILURE]: fail,
  [actions.POST_DETAIL_FETCH_REQUEST]: () => ({
    newsfeedPostFetchStatus: IN_PROGRESS,
    newsfeedState: steps.FETCH_POST_DETAIL,
  }),
  [actions.POST_DETAIL_FETCH_SUCCESS]: (_, { data }) => ({
    newsfeedPostFetchStatus: SUCCESS,
    currentNewsfeedPost: setPostDetails(data),
  }),
  [actions.POST_DETAIL_FETCH_FAILURE]: (_, { data }) => ({ newsfeedPostFetchStatus: FAILED, error: data }),
  [actions.FETCH_SIGNED_URL_REQUEST]: start(),
  [actions.FETCH_SIGNED_URL_SUCCESS]: (_, { data }) => ({ fetchStatus: SUCCESS, contentSignedUrl: data }),
  [actions.FETCH_SIGNED_URL_FAILURE]: fail,
  [actions.ADD_BOOKMARK_REQUEST]: start(),
  [actions.ADD_BOOKMARK_FAILED]: fail,
  [actions.DELETE_BOOKMARK_REQUEST]: start(),
  [actions.DELETE_BOOKMARK_FAILED]: fail,
};

const filter = (newsfeedState: NewsfeedData["newsfeedState"], change: Change): Change => {
  return (state, action) => ({ fetchStatus: IDLE, newsfeedState, ...change(state, action) });
};

/** What has happened, on whatever screen the learner is by now. */
const events: Record<string, Change> = {
  [actions.ADD_BOOKMARK_SUCCESS]: ({ newsfeedBookmarks }, { data }) => ({
    newsfeedBookmarks: marks.updateAddBookmark(newsfeedBookmarks, data),
  }),
  [actions.DELETE_BOOKMARK_SUCCESS]: ({ newsfeedBookmarks }, { data }) => ({
    newsfeedBookmarks: marks.updateDeleteBookmark(newsfeedBookmarks, data),
  }),
  [actions.ANSWER_NEWSFEED_QUESTION]: ({ currentNewsfeedPost: post }, { data }) =>
    post && post.id === data?.id
      ? { currentNewsfeedPost: { ...post, publishedContent: data.published_content } }
      : {},
  [actions.SET_CURRENT_CATEGORY]: filter(steps.CHANGE_CATEGORY, (_, { data }) => ({
    currentNewsfeedCategoryId: data,
    newsfeedAllPosts: noPosts,
  })),
  // The posts stay until the others are there.
  [actions.SET_CURRENT_TAG]: filter(steps.CHANGE_TAG, (_, { data }) => ({ currentNewsfeedTagIds: data })),
  [actions.SET_CURRENT_TAG_AND_CATEGORY]: filter(steps.CHANGE_TAG_AND_CATEGORY, (_, { data }) => ({
    currentNewsfeedCategoryId: data.category,
    currentNewsfeedTagIds: data.tagId,
    newsfeedAllPosts: noPosts,
  })),
  [notifications.NEW_USER_LIKE_ADDED]: ifPost(({ newsfeedLikes }, { contentId, likeId }) => ({
    newsfeedLikes: marks.updateAddLike(newsfeedLikes, contentId, likeId),
  })),
  [notifications.USER_LIKE_REMOVED]: ifPost(({ newsfeedLikes }, { contentId }) => ({
    newsfeedLikes: marks.updateDeleteLike(newsfeedLikes, contentId),
  })),
  [notifications.NAVIGATION_CHANGED]: (state, action) => onNavigation(state, action as never),
};

const saved: readonly string[] = [actions.ADD_BOOKMARK_SUCCESS, actions.DELETE_BOOKMARK_SUCCESS];

export function reducer(state: NewsfeedData = NewsFeedInitialState, action: Action): NewsfeedData {
  const isOfScreen = action.visit === undefined || action.visit === state.visit;
  const change = (isOfScreen && answers[action.type]) || events[action.type];
  if (!change) return state;
  const isSaved = isOfScreen && saved.includes(action.type);
  return { ...state, ...(isSaved && { fetchStatus: SUCCESS }), ...change(state, action) };
}
