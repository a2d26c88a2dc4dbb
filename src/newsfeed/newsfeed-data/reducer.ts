/*
 * Computes the next newsfeed state from an action, as a partial change that `reducer` merges into
 * the old state. Two fields drive the loading: `newsfeedState` holds the step, and `fetchStatus`
 * tells whether the next one may start. IDLE lets the reactors continue, SUCCESS closes the posts
 * or promos step, and FAILED stops the chain. The table `answers` applies only to the current
 * screen visit, while `events` applies at any time. Conversion of server data is left to the
 * `marks` and `posts` helpers.
 */
import { setNewsfeedPostTypes } from "@/catalog";
import type { RequestFailure } from "@/core/app-state";
import { fetchStatus, type LikeContentType, likeContentTypes, notifications } from "@/core/constants";
import { type Action, type ActionType, type Changes, changeBy } from "@/core/store";
import type { PostsAnswer } from "../api/answers";
import { newsfeedActions as actions, type NewsfeedStep, NewsfeedStates as steps } from "./constants";
import * as marks from "./conversion/marks";
import { setNewsfeedPosts, setPostDetails } from "./conversion/posts";
import { onNavigation } from "./moving";
import { NewsFeedInitialState, type NewsfeedData, noPosts } from "./state";

const { IDLE, IN_PROGRESS, SUCCESS, FAILED } = fetchStatus;

type Change<Told> = (state: NewsfeedData, told: Told) => Partial<NewsfeedData>;

/**
 * Returns a handler that ignores the state and the action. Without an argument the step stays as
 * it is and only the status changes.
 */
const start =
  (change: Partial<NewsfeedData> = {}) =>
  () => ({ fetchStatus: IN_PROGRESS, ...change });
/**
 * The step is left unchanged. The chain stays stopped until a navigation that reloads the lists,
 * or a new filter, sets IDLE again.
 */
const fail: Change<{ data: RequestFailure }> = (_, { data }) => ({ fetchStatus: FAILED, error: data });

/**
 * The page is combined with `newsfeedAllPosts`, for promos as well, although their result is
 * stored in a field of its own.
 */
const withPage = (
  state: NewsfeedData,
  data: PostsAnswer & { newsfeedState: NewsfeedStep },
  screen?: string | null,
) =>
  setNewsfeedPosts(data, state.newsfeedAllPosts, {
    newsfeedState: data.newsfeedState,
    screen,
    contentType: state.currentContentTypeId,
  });

/**
 * For other content the result is an empty change, not undefined, so the action still counts as
 * handled.
 */
const ifPost =
  <Told extends { contentType: LikeContentType }>(change: Change<Told>): Change<Told> =>
  (state, told) =>
    told.contentType === likeContentTypes.NEWSFEED ? change(state, told) : {};

/** Actions that are ignored if they belong to a request of an earlier screen. */
const answers: Changes<NewsfeedData, Partial<NewsfeedData>> = {
  [actions.POSTS_FETCH_REQUEST]: start({ newsfeedState: steps.FETCH_ALL_POSTS }),
  // A page of posts also carries bookmarks and likes, which are merged into the present ones. This
  // is how lists that skip the bookmarks request get their marks.
  [actions.POSTS_FETCH_SUCCESS]: (state, { data, screen }) => ({
    fetchStatus: SUCCESS,
    newsfeedAllPosts: withPage(state, data, screen),
    newsfeedBookmarks: marks.setAllNewsfeedBookmarks(data, state.newsfeedBookmarks),
    newsfeedLikes: marks.setAllNewsfeedLikes(data, state.newsfeedLikes),
  }),
  [actions.POSTS_FETCH_FAILURE]: fail,
  [actions.PROMOS_POSTS_FETCH_REQUEST]: start({ newsfeedState: steps.FETCH_PROMOS_POSTS }),
  // A skipped request has no `data`. The promos then stay as they are, and only the step and
  // status move on.
  [actions.PROMOS_POSTS_FETCH_SUCCESS]: (state, { data, screen }) => ({
    fetchStatus: SUCCESS,
    newsfeedState: steps.FETCH_PROMOS_POSTS,
    ...(data && { newsfeedPromosPosts: withPage(state, data, screen) }),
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
  // INITIAL is the step at which the categories reactor starts. Without `data`, after a skip, the
  // known post types are kept.
  [actions.POST_TYPES_FETCH_SUCCESS]: (_, { data }) => ({
    fetchStatus: IDLE,
    newsfeedState: steps.INITIAL,
    ...(data && { newsfeedPostTypes: setNewsfeedPostTypes(data) }),
  }),
  [actions.POST_TYPES_FETCH_FAILURE]: fail,
  [actions.BOOKMARKS_FETCH_REQUEST]: start(),
  // `isFurther` tells the conversion that this is a later page of the bookmarks already in the
  // state.
  [actions.BOOKMARKS_FETCH_SUCCESS]: (state, { data, isFurther, isNewer }) => ({
    fetchStatus: IDLE,
    newsfeedState: steps.FETCH_POST_TYPES,
    newsfeedBookmarks: marks.setNewsfeedBookmarks(data, state.newsfeedBookmarks, isFurther, isNewer),
    newsfeedBookmarkPosts: marks.setNewsfeedBookmarkPosts(data, state.newsfeedBookmarkPosts),
  }),
  [actions.BOOKMARKS_FETCH_SKIP]: () => ({ fetchStatus: IDLE, newsfeedState: steps.FETCH_POST_TYPES }),
  [actions.BOOKMARKS_FETCH_FAILURE]: fail,
  // `fetchStatus` is left alone, so a bookmarks request that is still running can finish and
  // continue its chain.
  [actions.POST_DETAIL_FETCH_REQUEST]: () => ({
    newsfeedPostFetchStatus: IN_PROGRESS,
    newsfeedState: steps.FETCH_POST_DETAIL,
  }),
  [actions.POST_DETAIL_FETCH_SUCCESS]: (_, { data }) => ({
    newsfeedPostFetchStatus: SUCCESS,
    currentNewsfeedPost: setPostDetails(data),
  }),
  // The failure goes into both fields, because the list and the single post have separate error
  // selectors.
  [actions.POST_DETAIL_FETCH_FAILURE]: (_, { data }) => ({
    newsfeedPostFetchStatus: FAILED,
    error: data,
    newsfeedPostError: data,
  }),
  [actions.FETCH_SIGNED_URL_REQUEST]: start(),
  [actions.FETCH_SIGNED_URL_SUCCESS]: (_, { data }) => ({ fetchStatus: SUCCESS, contentSignedUrl: data }),
  [actions.FETCH_SIGNED_URL_FAILURE]: fail,
  [actions.ADD_BOOKMARK_REQUEST]: start(),
  [actions.ADD_BOOKMARK_FAILED]: fail,
  [actions.DELETE_BOOKMARK_REQUEST]: start(),
  [actions.DELETE_BOOKMARK_FAILED]: fail,
};

/**
 * IDLE together with a filter step makes the reactor for filtered posts start a new request.
 */
const filter =
  <Told>(newsfeedState: NewsfeedStep, change: Change<Told>): Change<Told> =>
  (state, told) => ({ fetchStatus: IDLE, newsfeedState, ...change(state, told) });

/** Actions that change the state even if the learner has opened another screen in the meantime. */
const events: Changes<NewsfeedData, Partial<NewsfeedData>> = {
  // The status is missing here because it depends on the visit; `reducer` adds it.
  [actions.ADD_BOOKMARK_SUCCESS]: ({ newsfeedBookmarks }, { data }) => ({
    newsfeedBookmarks: marks.updateAddBookmark(newsfeedBookmarks, data),
  }),
  [actions.DELETE_BOOKMARK_SUCCESS]: ({ newsfeedBookmarks }, { data }) => ({
    newsfeedBookmarks: marks.updateDeleteBookmark(newsfeedBookmarks, data),
  }),
  // The learner may have opened another post before the answer was saved, so only a post with the
  // same id is updated. A null content becomes undefined.
  [actions.ANSWER_NEWSFEED_QUESTION]: ({ currentNewsfeedPost: post }, { data }) =>
    post && post.id === data.id
      ? { currentNewsfeedPost: { ...post, publishedContent: data.published_content ?? undefined } }
      : {},
  [actions.SET_CURRENT_CATEGORY]: filter(steps.CHANGE_CATEGORY, (_, { data }) => ({
    currentNewsfeedCategoryId: data,
    newsfeedAllPosts: noPosts,
  })),
  // If only the tags change, the old posts stay visible until the filtered ones have loaded.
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
  [notifications.NAVIGATION_CHANGED]: onNavigation,
};

const saved: readonly ActionType[] = [actions.ADD_BOOKMARK_SUCCESS, actions.DELETE_BOOKMARK_SUCCESS];

export function reducer(state: NewsfeedData = NewsFeedInitialState, action: Action): NewsfeedData {
  // Actions without a `visit`, such as a navigation or a start action, count as belonging to the
  // current screen.
  const isOfScreen = !("visit" in action) || action.visit === state.visit;
  // For an earlier visit `answers` is passed over. A late page of posts then finds no handler in
  // `events` either, and the same state object is returned.
  const change = (isOfScreen && changeBy(answers, state, action)) || changeBy(events, state, action);
  if (!change) return state;
  // A bookmark saved during visit 3 still changes the bookmarks in visit 4, but not `fetchStatus`.
  // SUCCESS would otherwise overwrite the IDLE or IN_PROGRESS of the new screen and break its
  // chain.
  const isSaved = isOfScreen && saved.includes(action.type);
  return { ...state, ...(isSaved && { fetchStatus: SUCCESS }), ...change };
}
