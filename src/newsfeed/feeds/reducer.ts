/*
 * Applies actions to the newsfeed state. The `changes` table maps an action type to a function
 * that returns only the top-level fields it changes, and `reducer` merges them over the old state.
 * That merge is shallow, so a handler that changes part of a nested object has to copy the rest of
 * it. A fetch passes through a request action and then success or failure; the IDLE status that
 * starts it comes from navigation and category changes.
 */
import { fetchStatus, likeContentTypes, notifications } from "@/core/constants";
import { type Action, type Changes, changeBy } from "@/core/store";
import { newsfeedActions } from "../newsfeed-data/constants";
import { FEEDS_ACTIONS as actions, fetchType } from "./constants";
import * as details from "./details";
import { FeedsInitialData, toError } from "./initial";
import * as lists from "./lists";
import type { FeedsState } from "./models";
import { askDetailsAnew, resetFeedsFetchStatusOnCategoryChange, setStateOnNavigationChanged } from "./moving";

const { IDLE, IN_PROGRESS, FAILED } = fetchStatus;

const updating = () => ({ updateBookMarkPostFetchStatus: IN_PROGRESS });
const notUpdated = () => ({ updateBookMarkPostFetchStatus: FAILED });
/**
 * Builds a new initial state for each action. As it contains every field, merging it replaces the
 * whole state, and nothing of the previous learner remains after signing out.
 */
const afresh = () => FeedsInitialData();

const changes: Changes<FeedsState, Partial<FeedsState>> = {
  // Keeps the posts already in the list, so they can stay on screen during a refresh.
  [actions.FEEDS_ALL_POST_FETCH_REQUEST]: ({ allFeeds }, { fetchRequestType }) => ({
    allFeeds: {
      ...allFeeds,
      fetchStatus: IN_PROGRESS,
      fetchType: fetchRequestType || fetchType.FIRST_LOAD,
    },
  }),
  [actions.FEEDS_ALL_POST_FETCH_SUCCESS]: (state, { data, fetchRequestType }) =>
    lists.setFeedsAllPostData(state, data, fetchRequestType),
  // Posts and page numbers stay as they were; only the status, the kind of load and the error
  // change.
  [actions.FEEDS_ALL_POST_FETCH_FAILURE]: ({ allFeeds }, { error, fetchRequestType }) => ({
    allFeeds: {
      ...allFeeds,
      fetchStatus: FAILED,
      fetchType: fetchRequestType || fetchType.FIRST_LOAD,
      error: toError(error),
    },
  }),
  [actions.FEEDS_POST_TYPE_FEEDS_FETCH_REQUEST]: (state, { currentPostTypeId, fetchRequestType }) =>
    lists.setFeedsListForSelectedPostTypesFetchRequest(state, currentPostTypeId, fetchRequestType),
  [actions.FEEDS_POST_TYPE_FEEDS_FETCH_SUCCESS]: (state, { data, currentPostTypeId, fetchRequestType }) =>
    lists.setFeedsListForSelectedPostTypesSuccess(state, currentPostTypeId, data, fetchRequestType),
  [actions.FEEDS_POST_TYPE_FEEDS_FETCH_FAILURE]: (state, { currentPostTypeId, error }) =>
    lists.setFeedsListForSelectedPostTypesFailure(state, currentPostTypeId, error),
  [actions.FEEDS_DETAIL_FETCH_REQUEST]: (state, { slug }) =>
    details.setCurrentPostDetailsFetchInProgress(state, slug),
  [actions.FEEDS_DETAIL_FETCH_SUCCESS]: (state, { slug, data }) =>
    details.setCurrentPostDetailsFetchSuccess(state, slug, data),
  [actions.FEEDS_DETAIL_FETCH_FAILURE]: (state, { slug, error }) =>
    details.setCurrentPostDetailsFetchFailure(state, slug, error),
  [actions.FEEDS_BOOKMARKS_FETCH_REQUEST]: () => ({ feedsBookmarksFetchStatus: IN_PROGRESS }),
  // The answer comes with post types, which are stored in the same step, so bookmarked posts and
  // their types appear together.
  [actions.FEEDS_BOOKMARKS_FETCH_SUCCESS]: (state, { data, types, isFurther, isNewer }) => ({
    ...details.setFeedsBookmarks(state, data, isFurther, isNewer),
    postTypesDetails: lists.getPostTypeDetailedData(state.postTypesDetails, types),
  }),
  // The response for a single post doesn't contain its bookmark. When a post is opened, the `newsfeedData`
  // store bundle therefore fetches the newest bookmarks, which are stored here as well.
  [newsfeedActions.BOOKMARKS_FETCH_SUCCESS]: (state, { data }) => lists.addBookmarks(state, data.records),
  // The error arrives as `data` in this action, not as `error` as in the other failures. Bookmarks
  // loaded earlier are kept.
  [actions.FEEDS_BOOKMARKS_FETCH_FAILURE]: ({ feedBookMarksData }, { data }) => ({
    feedsBookmarksFetchStatus: FAILED,
    feedBookMarksData: { ...feedBookMarksData, error: toError(data) },
  }),
  // Ends a request that fetched nothing. IDLE allows a later attempt, which FAILED would block.
  [actions.FEEDS_BOOKMARKS_FETCH_SKIP]: () => ({ feedsBookmarksFetchStatus: IDLE }),
  [actions.FEEDS_ADD_BOOKMARK]: updating,
  [actions.FEEDS_DELETE_BOOKMARK]: updating,
  [actions.FEEDS_ADD_BOOKMARK_FAILURE]: notUpdated,
  [actions.FEEDS_DELETE_BOOKMARK_FAILURE]: notUpdated,
  [actions.FEEDS_ADD_BOOKMARK_SUCCESS]: (state, { data }) =>
    details.onAddBookmarkSucceeded(state, data.postId, data.bookmarkId),
  [actions.FEEDS_DELETE_BOOKMARK_SUCCESS]: (state, { postId }) =>
    details.onDeleteBookmarkSucceeded(state, postId),
  // The lists are emptied and the category is set in one update, so the fetch that follows already
  // uses the new category. "12" becomes 12; null or text that isn't a number becomes 0, for no
  // category.
  [actions.SET_FEEDS_CATEGORY_ID]: (state, { data }) => ({
    ...resetFeedsFetchStatusOnCategoryChange(state),
    currentSelectedCategoryId: Number(data) || 0,
  }),
  [actions.SET_FEEDS_CURRENT_SLUG_ID]: (_, { data }) => ({ currentFeedSlugId: data }),
  // Ignores likes of lessons and community posts, because their ids can be the same as those of newsfeed posts.
  [notifications.NEW_USER_LIKE_ADDED]: ({ userLikedPosts }, { contentType, contentId, likeId }) =>
    contentType === likeContentTypes.NEWSFEED
      ? { userLikedPosts: { ...userLikedPosts, [contentId]: { postId: contentId, id: likeId } } }
      : {},
  [notifications.USER_LIKE_REMOVED]: ({ userLikedPosts }, { contentType, contentId }) => {
    // Copies the likes without this one instead of deleting it from the current state, which must
    // not be mutated. An id without a like changes nothing in the copy.
    const { [contentId]: _, ...kept } = userLikedPosts;
    return contentType === likeContentTypes.NEWSFEED ? { userLikedPosts: kept } : {};
  },
  [notifications.NAVIGATION_CHANGED]: setStateOnNavigationChanged,
  [notifications.COURSE_PURCHASED]: askDetailsAnew,
  [notifications.CLEAR_CACHE]: afresh,
  [notifications.USER_SIGNEDIN]: afresh,
  [notifications.USER_SIGNEDOUT]: afresh,
};

/**
 * Without a change, the same state object is returned, so selectors that compare by reference
 * don't run again.
 */
export function reducer(state: FeedsState = FeedsInitialData(), action: Action): FeedsState {
  const change = changeBy(changes, state, action);
  return change ? { ...state, ...change } : state;
}
