import { fetchType, likeContentTypes, navigatorScreens as routes } from "@/core/constants";
import type { AppStore, Connected } from "@/core/store";
import { navigate } from "@/navigation";

export const userLikesNames = [
  "selectUserLikesFetchStatus",
  "selectUserLikesError",
  "selectUserLikesBundleState",
  "selectUserLikedContentsData",
  "selectNewsfeedLikes",
] as const;

const { COMMUNITY, NEWSFEED } = likeContentTypes;

export const constructUserLikesData = (values: Connected<(typeof userLikesNames)[number]>) => ({
  userLikesFetchStatus: values.userLikesFetchStatus,
  userLikesError: values.userLikesError,
  userLikesBundleState: values.userLikesBundleState,
  newsfeedLikes: values.newsfeedLikes,
  likedContentsData: values.userLikedContentsData,
});
export type UserLikesData = ReturnType<typeof constructUserLikesData>;

/**
 * Callbacks for like buttons. On the screen of liked community posts, they change likes of community posts, and on all
 * other screens, likes of newsfeed posts.
 */
export function userLikesCallbacks(app: AppStore) {
  return {
    /** Resolves to whether the server accepted the change. Opens the sign-in page for visitors. */
    onHandleLike: async (contentId: number, isLiked: boolean, likeId?: number | null): Promise<boolean> => {
      if (!app.selectSharedIsUserLoggedIn()) {
        navigate(routes.SIGNIN);
        return false;
      }
      const isCommunity = app.selectNavigationCurrentScreen() === routes.COMMUNITY_LIKES;
      const kind = isCommunity ? COMMUNITY : NEWSFEED;
      if (!isLiked) return app.doAddLike(contentId, kind);
      return likeId ? app.doRemoveLike(likeId, contentId, kind) : false;
    },
    fetchUserLikes: (kind: typeof COMMUNITY | typeof NEWSFEED, page = 1, how = fetchType.infinite) =>
      app.doFetchUserLikes(page, kind, how),
  };
}
export type UserLikesCallbacks = ReturnType<typeof userLikesCallbacks>;
