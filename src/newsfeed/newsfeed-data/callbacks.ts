import { newsfeedNavigation as ways } from "@/catalog";
import { fetchStatus, navigatorScreens as routes } from "@/core/constants";
import type { AppStore } from "@/core/store";
import { navigate } from "@/navigation";
import type { UserLikesCallbacks } from "../likes/userLikes";
import { BOOKMARK_TYPE_COMMUNITY, BOOKMARK_TYPE_POST, NewsfeedStates } from "./constants";
import { getListStatus } from "./pageData";

const isBusy = (app: AppStore) => app.selectNewsfeedNewFetchStatus() === fetchStatus.IN_PROGRESS;

const bookmarkCallbacks = (app: AppStore) => ({
  /** Resolves to whether the server accepted the change. Opens the sign-in page for visitors. */
  onHandleBookmark: async (postId: number): Promise<boolean> => {
    if (!app.selectSharedIsUserLoggedIn()) {
      ways.navigateToSignIn();
      return false;
    }
    const { bookmarkIds, bookmarks } = app.selectNewsfeedBookmarks();
    return bookmarkIds.includes(postId)
      ? app.doDeleteNewsfeedBookmark(bookmarks[postId].bookmarkId, postId)
      : app.doAddNewsfeedBookmark(postId);
  },
  onLoadMoreBookmarks: (page: number) => {
    const screen = app.selectNavigationCurrentScreen();
    const kind = screen === routes.COMMUNITY_BOOKMARKS ? BOOKMARK_TYPE_COMMUNITY : BOOKMARK_TYPE_POST;
    return app.doFetchNewsfeedBookmarks(app.selectSharedIsUserLoggedIn(), page, screen, undefined, kind);
  },
  doSendBookmarkVisitedEvent: app.doSendBookmarkVisitedEvent,
});

const listCallbacks = (app: AppStore) => ({
  /** Loads a further page of posts. Without `page`, the first page is loaded again. */
  onHandleLoadMore: async (page: number | undefined, postTypeId?: number) => {
    if (isBusy(app)) return;
    const [step, segmentId] = [app.selectNewsfeedState(), app.selectUserSegmentId()];
    await app.doFetchNewsfeedPosts(null, step, page, undefined, undefined, postTypeId, segmentId);
  },
  /**
   * Selects a category. If it is already selected, the selection is cleared. On a screen that shows no posts,
   * opens the newsfeed with this category instead.
   */
  onHandleChangeCategory: (id: number) => {
    const [status, step] = [app.selectNewsfeedNewFetchStatus(), app.selectNewsfeedState()];
    if (step === NewsfeedStates.FETCH_BOOKMARKS && status === fetchStatus.IDLE)
      navigate(routes.NEWSFEED, { categoryId: id });
    else if (getListStatus(status, step) === fetchStatus.SUCCESS)
      app.doSetCurrentNewsfeedCategory(id === app.selectCurrentNewsfeedCategoryId() ? null : id);
  },
});

/** The callbacks are created once for each screen and read the current state when they run. */
export const newsfeedCallbacks = (
  app: AppStore,
  toggleDrawer: () => void,
  likes?: Pick<UserLikesCallbacks, "onHandleLike">,
) => ({
  /** For error pages: opens the posts of a type or the whole newsfeed. */
  onErrorRefresh: (postType?: number, contentType = "") =>
    postType ? ways.navigateToNewsfeedPosts(postType, contentType) : ways.navigateToNewsfeed(),
  goToSupportTicket: ways.navigateToSupportTicket,
  feeds: {
    ...bookmarkCallbacks(app),
    ...listCallbacks(app),
    /** Undefined on pages that aren't wrapped in `UserLikesAdapter`. */
    onHandleLike: likes?.onHandleLike,
    onHandleMenu: toggleDrawer,
    onClearCache: () => app.doClearCache(),
    goBack: ways.navigateBack,
    goToCourseDetails: ways.navigateToCourseDetails,
    goToCommunityPostDetails: ways.navigateToCommunityPostDetails,
    goToNewsfeedPostDetails: ways.navigateToNewsfeedPostDetails,
    navigateToSettings: ways.navigateToSettings,
    navigateToSignIn: ways.navigateToSignIn,
  },
});
export type NewsfeedCallbacks = ReturnType<typeof newsfeedCallbacks>;
