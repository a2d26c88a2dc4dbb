/*
 * Holds the learner's likes in two forms: a map that tells for single contents whether they are
 * liked, and the loaded pages of liked posts. Requests and their results arrive as actions, and
 * `reducer` merges the partial state that the matching entry of `changes` returns. Successful
 * adding and removing arrive as notifications instead of actions of this bundle. Removing a like
 * updates both forms, adding one updates the map, and navigation keeps just the map.
 */
import type { RequestFailure } from "@/core/app-state";
import {
  type FetchStatus,
  type FetchType,
  fetchStatus,
  fetchType,
  type LikeContentType,
  notifications,
} from "@/core/constants";
import { type Action, type Changes, changeBy } from "@/core/store";
import { entriesOf, pageAfterRemoval } from "@/core/utils";
import type { LikedContentRecord, LikedContentsData } from "../models";

export const userLikeActions = Object.freeze({
  ADD_LIKE_REQUEST: "@userLikes/addLikeRequest",
  ADD_LIKE_FAILURE: "@userLikes/addLikeFailure",
  REMOVE_LIKE_REQUEST: "@userLikes/removeLikeRequest",
  REMOVE_LIKE_FAILURE: "@userLikes/removeLikeFailure",
  FETCH_LIKES_REQUEST: "@userLikes/fetchLikesRequest",
  FETCH_LIKES_SUCCESS: "@userLikes/fetchLikesSuccess",
  FETCH_LIKES_FAILURE: "@userLikes/fetchLikesFailure",
  FETCH_LIKED_CONTENTS_REQUEST: "@userLikes/fetchLikedContentsRequest",
  FETCH_LIKED_CONTENTS_SUCCESS: "@userLikes/fetchLikedContentsSuccess",
  FETCH_LIKED_CONTENTS_FAILURE: "@userLikes/fetchLikedContentsFailure",
} as const);

/** Type of the latest request. */
export const userLikeBundleStates = Object.freeze({
  IDLE: 0,
  ADD_LIKE: 1,
  REMOVE_LIKE: 2,
  FETCH_LIKES: 3,
  FETCH_LIKED_CONTENTS_MAP: 4,
} as const);

/** A like as the school's server sends it. */
export interface UserLike {
  /**
   * Id of the like itself, which is needed to delete it. `content_id` is the id of the liked
   * content.
   */
  id: number;
  user_id: number;
  content_id: number;
  content_type: LikeContentType;
}

/**
 * Likes by content type and content id. Null means that the learner hasn't liked the content. Undefined means that the
 * app hasn't fetched yet whether there is a like.
 */
export type LikedContentsMap = Partial<Record<LikeContentType, Record<number, UserLike | null>>>;

export interface UserLikes {
  userLikesBundleState: number;
  fetchStatus: FetchStatus;
  /**
   * Set when fetching the liked posts fails, and cleared when it succeeds. A failed fetch for the
   * map changes `fetchStatus` but not this field.
   */
  error: RequestFailure | null;
  /**
   * Null until a page of liked posts has loaded, and again after navigation.
   */
  likedContentsData: LikedContentsData | null;
  lastRequestContentType: LikeContentType | null;
  likedContents: LikedContentsMap;
}

/**
 * The freeze doesn't reach the nested `likedContents`, so changes must copy the map, as `setLikes`
 * does.
 */
export const initial: UserLikes = Object.freeze({
  userLikesBundleState: userLikeBundleStates.IDLE,
  fetchStatus: fetchStatus.IDLE,
  error: null,
  likedContentsData: null,
  lastRequestContentType: null,
  likedContents: {},
});

/**
 * A liked post as the server lists it. `id` belongs to the post and `user_like_id` to the like.
 */
interface LikedPost {
  id: number;
  post_type_id: number;
  community_slug?: string | null;
  title: string;
  user_like_id: number;
  featured_image: string | null;
  slug: string;
}

/** Response with one page of the posts that the learner likes. */
export interface LikesAnswer {
  liked_contents?: LikedPost[] | null;
  summary?: { page_number?: number; total_matched_records?: number; total_matched_pages?: number } | null;
}

const toPost = (post: LikedPost): LikedContentRecord => ({
  id: post.id,
  postTypeId: post.post_type_id,
  communitySlug: post.community_slug,
  title: post.title,
  likeId: post.user_like_id,
  featuredImage: post.featured_image,
  slug: post.slug,
});

/**
 * Adds a page to the held posts, or starts from an empty list on a reload. Posts that are already
 * held are dropped from the new page, because pages can overlap after a removal. With posts 5 and
 * 4 held, a page with 4 and 3 gives 5, 4, 3.
 */
function setPage(held: LikedContentsData | null, answer: LikesAnswer, kind: FetchType): LikedContentsData {
  const before = kind === fetchType.reload ? [] : (held?.likedContents ?? []);
  const known = new Set(before.map(({ id }) => id));
  const posts = entriesOf(answer.liked_contents)
    .map(toPost)
    .filter(({ id }) => !known.has(id));
  // The summary comes from the latest answer alone. Numbers that are missing there become 0.
  return {
    likedContents: [...before, ...posts],
    summary: {
      pageNumber: answer.summary?.page_number ?? 0,
      totalMatchedRecords: answer.summary?.total_matched_records ?? 0,
      totalMatchedPages: answer.summary?.total_matched_pages ?? 0,
    },
  };
}

/**
 * Merges likes into one content type and keeps the other types and ids. It copies both levels, so
 * the old state stays unchanged. If type 2 holds `{ 7: null }`, adding a like for content 8 gives
 * both keys. A type without an entry starts out empty.
 */
const setLikes = (
  map: LikedContentsMap,
  type: LikeContentType,
  likes: Record<number, UserLike | null>,
): LikedContentsMap => ({ ...map, [type]: { ...map[type], ...likes } });

const { ADD_LIKE, REMOVE_LIKE, FETCH_LIKES, FETCH_LIKED_CONTENTS_MAP } = userLikeBundleStates;
/**
 * Adding or removing a like doesn't change `fetchStatus`, because `doAddLike` and `doRemoveLike` return the result to
 * their callers.
 */
const change =
  (userLikesBundleState: number) =>
  (_state: UserLikes, { contentType }: { contentType: LikeContentType }) => ({
    userLikesBundleState,
    lastRequestContentType: contentType,
  });
/**
 * Builds a handler that marks a fetch as running. The old error and the loaded posts stay in the
 * state in the meantime.
 */
const start =
  (state: Partial<UserLikes> = {}) =>
  () => ({ ...state, fetchStatus: fetchStatus.IN_PROGRESS });
const fail = () => ({ fetchStatus: fetchStatus.FAILED });

const changes: Changes<UserLikes, Partial<UserLikes>> = {
  [userLikeActions.ADD_LIKE_REQUEST]: change(ADD_LIKE),
  [userLikeActions.REMOVE_LIKE_REQUEST]: change(REMOVE_LIKE),
  [userLikeActions.FETCH_LIKES_REQUEST]: start(),
  [userLikeActions.FETCH_LIKED_CONTENTS_REQUEST]: start({ userLikesBundleState: FETCH_LIKED_CONTENTS_MAP }),
  [userLikeActions.FETCH_LIKED_CONTENTS_FAILURE]: fail,
  [userLikeActions.FETCH_LIKES_FAILURE]: (_state, { error }) => ({ fetchStatus: fetchStatus.FAILED, error }),
  [userLikeActions.FETCH_LIKES_SUCCESS]: (state, { data, fetchRequestType }) => ({
    fetchStatus: fetchStatus.SUCCESS,
    error: null,
    userLikesBundleState: FETCH_LIKES,
    likedContentsData: setPage(state.likedContentsData, data, fetchRequestType),
  }),
  // Stores an entry for each requested id, even if the server returned no like for it. If 7 and 8
  // were requested and the answer has a like for 8, then 7 becomes null. A like that is already
  // held for a requested id stays when the answer lacks it.
  [userLikeActions.FETCH_LIKED_CONTENTS_SUCCESS]: (state, { data }) => {
    const held = state.likedContents[data.contentType];
    const asked = data.contentIds.map((id) => [id, held?.[id] ?? null]);
    // Reads `content_id` of each entry, so null entries must have been removed before the action
    // is dispatched.
    const liked = data.liked_contents.map((like) => [like.content_id, like]);
    // `liked` must come after `asked`, because `Object.fromEntries` keeps the last value of a
    // repeated key. In the other order, null would replace a like that was just fetched.
    return {
      fetchStatus: fetchStatus.SUCCESS,
      userLikesBundleState: FETCH_LIKED_CONTENTS_MAP,
      likedContents: setLikes(
        state.likedContents,
        data.contentType,
        Object.fromEntries([...asked, ...liked]),
      ),
    };
  },
  [notifications.NEW_USER_LIKE_ADDED]: (state, { data, contentType, contentId }) => ({
    likedContents: setLikes(state.likedContents, contentType, { [contentId]: data.user_like }),
  }),
  [notifications.USER_LIKE_REMOVED]: (state, { contentType, contentId }) => {
    // Null if no list is loaded. It then stays null, and just the map changes.
    const { likedContentsData: page } = state;
    return {
      likedContents: setLikes(state.likedContents, contentType, { [contentId]: null }),
      likedContentsData: page && {
        likedContents: page.likedContents.filter(({ id }) => id !== contentId),
        summary: {
          ...page.summary,
          pageNumber: pageAfterRemoval(page.summary.pageNumber, page.summary.totalMatchedPages),
        },
      },
    };
  },
  // Also forgets the map of likes, unlike the navigation below.
  [notifications.CLEAR_CACHE]: () => initial,
  // Clears `likedContentsData`, because each screen with liked posts fetches its own list.
  [notifications.NAVIGATION_CHANGED]: ({ likedContents }) => ({ ...initial, likedContents }),
};

/**
 * Returns the same object if there is nothing to change, so comparisons by reference see no new
 * state.
 */
export function reducer(state: UserLikes = initial, action: Action): UserLikes {
  const change = changeBy(changes, state, action);
  return change ? { ...state, ...change } : state;
}
