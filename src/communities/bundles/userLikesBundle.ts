/*
 * Adds, removes and fetches likes, and reports each outcome as an action. Each operation describes
 * its start, request, success and failure, and `sendMark` or `run` carries them out. The reducer
 * is imported, so the code here only builds actions and reads state. A reactor requests the first
 * page when a signed-in learner opens one of the two screens that list likes.
 */
import { deleteOnce, type Failed, lookUp, type RequestFailure, run, sendOnce } from "@/core/app-state";
import {
  type FetchStatus,
  type FetchType,
  fetchStatus,
  fetchType,
  type LikeContentType,
  likeContentTypes,
  navigatorScreens,
  notifications,
  urls,
} from "@/core/constants";
import { sendMark } from "@/core/services";
import { noteAt } from "@/core/storage";
import { type ActionContext, type Bare, type Bundle, createSelector } from "@/core/store";
import { entriesOf } from "@/core/utils";
import {
  userLikeActions as actions,
  type LikedContentsMap,
  type LikesAnswer,
  reducer,
  type UserLike,
  type UserLikes,
} from "../likes/reducer";
import type { LikedContentsData } from "../models";

/**
 * The list and its entries can be null, so both places that read it go through `entriesOf` before
 * they use the fields of a like.
 */
interface LikedAnswer {
  liked_contents?: (UserLike | null)[] | null;
}

interface Liked {
  user_like: UserLike;
}

/**
 * The like has no `user_id` here, because a removal may have to describe it from the arguments of
 * the call, which don't include the learner.
 */
interface LikeChange {
  data: { user_like: Omit<UserLike, "user_id"> };
  contentId: number;
  contentType: LikeContentType;
  discussionId?: number;
}

/**
 * These declarations merge into the store's global interfaces, which gives other bundles the types
 * of these actions and selectors without an import from here.
 */
declare global {
  interface StoreMessages {
    [actions.ADD_LIKE_REQUEST]: { contentType: LikeContentType };
    [actions.ADD_LIKE_FAILURE]: Failed;
    [actions.REMOVE_LIKE_REQUEST]: { contentType: LikeContentType };
    [actions.REMOVE_LIKE_FAILURE]: Failed;
    [notifications.NEW_USER_LIKE_ADDED]: LikeChange & { data: Liked; likeId: number };
    [notifications.USER_LIKE_REMOVED]: LikeChange;
    [actions.FETCH_LIKES_REQUEST]: Bare;
    [actions.FETCH_LIKES_SUCCESS]: { data: LikesAnswer; fetchRequestType: FetchType };
    [actions.FETCH_LIKES_FAILURE]: Failed;
    [actions.FETCH_LIKED_CONTENTS_REQUEST]: Bare;
    [actions.FETCH_LIKED_CONTENTS_SUCCESS]: {
      data: { contentType: LikeContentType; contentIds: number[]; liked_contents: UserLike[] };
    };
    [actions.FETCH_LIKED_CONTENTS_FAILURE]: Failed;
  }
  interface StoreStates {
    userLikesData: UserLikes;
  }
  interface StoreSelectors {
    selectUserLikesBundleState: number;
    /** Status of the latest fetch. Adding or removing a like doesn't change this status. */
    selectUserLikesFetchStatus: FetchStatus;
    selectUserLikesError: RequestFailure | null;
    selectUserLikedContentsData: LikedContentsData | null;
    selectUserLikesLastRequestContentType: LikeContentType | null;
    selectLikedContentsMap: LikedContentsMap;
  }
  interface StoreActions {
    /**
     * `doAddLike` and `doRemoveLike` resolve to true if the server accepted the change. `discussionId` is only given
     * for likes of comments.
     */
    doAddLike(contentId: number, contentType: LikeContentType, discussionId?: number): Promise<boolean>;
    doRemoveLike(
      likeId: number,
      contentId: number,
      contentType: LikeContentType,
      discussionId?: number,
    ): Promise<boolean>;
    doFetchUserLikes(page: number, contentType: LikeContentType, fetchType?: FetchType): Promise<void>;
    /** Fetches which of the given contents the learner likes. */
    doFetchLikedContents(contentIds: number[], contentType: LikeContentType): Promise<void>;
  }
}

const USER_LIKES = `${urls.API_BASE_URL}/learner/v9/user_likes`;
const LIKED_CONTENTS = `${USER_LIKES}/liked_contents`;
const { COMMUNITY_LIKES, NEWSFEED_LIKES } = navigatorScreens;

/**
 * The ids travel as one JSON text, so `[4, 9]` is sent as the string "[4,9]". The check after a
 * lost response uses the same form as the normal fetch.
 */
const askAbout = (contentIds: number[], content_type: LikeContentType) => ({
  content_ids: JSON.stringify(contentIds),
  content_type,
});

/** Adds a like. A retry after a lost response doesn't add a second like. */
const likeOnce = (context: ActionContext, content_id: number, content_type: LikeContentType) =>
  sendOnce<Liked>({
    note: noteAt(`userLikesData:sent:${content_type}:${content_id}`),
    post: () => context.httpApi.post(USER_LIKES, { user_like: { content_id, content_type } }),
    // Asks about this one content and looks for its like in the answer. If there is none, the
    // result is undefined. Otherwise the like is wrapped in the same shape as the answer to the
    // post, so `doAddLike` can read `user_like.id` in both cases.
    find: async (_, timeout) => {
      const query = askAbout([content_id], content_type);
      const { liked_contents } = await lookUp<LikedAnswer>(context, LIKED_CONTENTS, query, timeout);
      const user_like = entriesOf(liked_contents).find((one) => one.content_id === content_id);
      return user_like && { user_like };
    },
  });

const changes: Pick<Bundle, "doAddLike" | "doRemoveLike"> = {
  // The caller knows only the content. The id of the new like comes from the server's answer, and
  // is needed later to remove the like.
  doAddLike: (contentId, contentType, discussionId) => (context) =>
    sendMark<Liked>(context, {
      start: { type: actions.ADD_LIKE_REQUEST, contentType },
      request: () => likeOnce(context, contentId, contentType),
      succeed: (data) => ({
        type: notifications.NEW_USER_LIKE_ADDED,
        data,
        contentId,
        likeId: data.user_like.id,
        contentType,
        discussionId,
      }),
      fail: (error) => ({ type: actions.ADD_LIKE_FAILURE, error }),
    }),
  doRemoveLike: (likeId, contentId, contentType, discussionId) => (context) => {
    // The answer to a removal may lack `user_like`. For like 8 of content 12, an empty answer
    // still gives an action with id 8 and content id 12. Fields that the server does send take
    // precedence, because they are spread last.
    const known = { id: likeId, content_id: contentId, content_type: contentType };
    return sendMark<Partial<Liked>>(context, {
      start: { type: actions.REMOVE_LIKE_REQUEST, contentType },
      request: () =>
        deleteOnce(likeId, context.httpApi.delete(`${USER_LIKES}/${likeId}`, { content_type: contentType })),
      succeed: (data) => ({
        type: notifications.USER_LIKE_REMOVED,
        data: { user_like: { ...known, ...data.user_like } },
        contentId,
        contentType,
        discussionId,
      }),
      fail: (error) => ({ type: actions.REMOVE_LIKE_FAILURE, error }),
    });
  },
};

const reads: Pick<Bundle, "doFetchUserLikes" | "doFetchLikedContents"> = {
  doFetchUserLikes:
    (page, contentType, fetchRequestType = fetchType.infinite) =>
    (context) =>
      run<LikesAnswer>(context, {
        start: { type: actions.FETCH_LIKES_REQUEST },
        key: [page, contentType],
        request: () => context.httpApi.get(USER_LIKES, { page, content_type: contentType }),
        succeed: (data) => ({ type: actions.FETCH_LIKES_SUCCESS, data, fetchRequestType }),
        fail: (error) => ({ type: actions.FETCH_LIKES_FAILURE, error }),
      }),
  doFetchLikedContents: (contentIds, contentType) => async (context) => {
    // Builds the success action for both paths below. It carries the requested ids next to the
    // likes: if 4 and 9 were requested and only 9 comes back, a receiver can tell that 4 isn't
    // liked.
    const told = (liked: UserLike[] = []) => ({
      type: actions.FETCH_LIKED_CONTENTS_SUCCESS,
      data: { contentType, contentIds, liked_contents: liked },
    });
    const start = { type: actions.FETCH_LIKED_CONTENTS_REQUEST };
    // Without ids there is nothing to ask the server. Both actions are still dispatched, so the
    // state goes through the same start and success as with a real request.
    if (!contentIds.length) {
      context.dispatch(start);
      context.dispatch(told());
      return;
    }
    await run<LikedAnswer>(context, {
      start,
      key: [contentType, contentIds],
      place: [contentType, contentIds],
      request: () => context.httpApi.get(LIKED_CONTENTS, askAbout(contentIds, contentType)),
      succeed: (data) => told(entriesOf(data.liked_contents)),
      fail: (error) => ({ type: actions.FETCH_LIKED_CONTENTS_FAILURE, error }),
    });
  },
};

/** The learner's likes. Other store bundles handle the same actions to update the liked content. */
export const userLikesData: Bundle = {
  name: "userLikesData",
  getReducer: () => reducer,
  learnerState: "all",
  selectUserLikesBundleState: (state) => state.userLikesData.userLikesBundleState,
  selectUserLikesFetchStatus: (state) => state.userLikesData.fetchStatus,
  selectUserLikesError: (state) => state.userLikesData.error,
  selectUserLikedContentsData: (state) => state.userLikesData.likedContentsData,
  selectUserLikesLastRequestContentType: (state) => state.userLikesData.lastRequestContentType,
  selectLikedContentsMap: (state) => state.userLikesData.likedContents,
  ...changes,
  ...reads,

  reactShouldFetchUserCommunityLikes: createSelector(
    "selectNavigationCurrentScreen",
    "selectUserLikesFetchStatus",
    "selectUserLikedContentsData",
    "selectSharedIsUserLoggedIn",
    (screen, status, page, isSignedIn) => {
      // The reactor applies to these two screens only, and a visitor has no likes to fetch.
      if (!isSignedIn || (screen !== COMMUNITY_LIKES && screen !== NEWSFEED_LIKES)) return undefined;
      // After a failure the page shows a retry button, so the request isn't repeated automatically.
      if (page || status === fetchStatus.IN_PROGRESS || status === fetchStatus.FAILED) return undefined;
      const { NEWSFEED, COMMUNITY } = likeContentTypes;
      // Only the page and the content type are given, so `doFetchUserLikes` uses its default fetch
      // type. The newsfeed screen asks for newsfeed likes, and the other one for community likes.
      return {
        actionCreator: "doFetchUserLikes",
        args: [1, screen === NEWSFEED_LIKES ? NEWSFEED : COMMUNITY],
      };
    },
  ),
};
