import type { RequestFailure } from "@/core/app-state";
import { type FetchStatus, type FetchType, fetchStatus, type LikeContentType } from "@/core/constants";
import { type Bundle, fetchNothing, stateBundle, takeNothing } from "@/core/store";
import type { LikedContentsData } from "../models";

interface UserLikes {
  /** What was done last. */
  userLikesBundleState: number;
  fetchStatus: FetchStatus;
  error: RequestFailure | null;
  likedContentsData: LikedContentsData | null;
  lastRequestContentType: LikeContentType | null;
}

declare global {
  interface StoreStates {
    userLikesData: UserLikes;
  }
  interface StoreSelectors {
    selectUserLikesBundleState: number;
    /** Of the latest request, whether it fetched likes or changed one. */
    selectUserLikesFetchStatus: FetchStatus;
    selectUserLikesError: RequestFailure | null;
    selectUserLikedContentsData: LikedContentsData | null;
    selectUserLikesLastRequestContentType: LikeContentType | null;
  }
  interface StoreActions {
    /** Both answer whether the server took the change. Only likes of comments name their discussion. */
    doAddLike(contentId: number, contentType: LikeContentType, discussionId?: number): Promise<boolean>;
    doRemoveLike(
      likeId: number,
      contentId: number,
      contentType: LikeContentType,
      discussionId?: number,
    ): Promise<boolean>;
    doFetchUserLikes(page: number, contentType: LikeContentType, fetchType?: FetchType): Promise<void>;
  }
}

const initial: UserLikes = {
  userLikesBundleState: 0,
  fetchStatus: fetchStatus.SUCCESS,
  error: null,
  likedContentsData: null,
  lastRequestContentType: null,
};

/** What the learner likes. */
export const userLikesData: Bundle = {
  ...stateBundle("userLikesData", initial),
  selectUserLikesBundleState: (state) => state.userLikesData.userLikesBundleState,
  selectUserLikesFetchStatus: (state) => state.userLikesData.fetchStatus,
  selectUserLikesError: (state) => state.userLikesData.error,
  selectUserLikedContentsData: (state) => state.userLikesData.likedContentsData,
  selectUserLikesLastRequestContentType: (state) => state.userLikesData.lastRequestContentType,
  doAddLike: takeNothing,
  doRemoveLike: takeNothing,
  doFetchUserLikes: fetchNothing,
};
