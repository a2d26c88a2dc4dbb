import { newsfeedNavigation as ways } from "@/catalog";
import { fetchStatus, navigatorScreens as routes } from "@/core/constants";
import type { AppStore } from "@/core/store";
import { navigate } from "@/navigation";
import type { UserLikesCallbacks } from "../likes/userLikes";
import { BOOKMARK_TYPE_COMMUNITY, BOOKMARK_TYPE_POST, NewsfeedStates } from "./constants";
import { getListStatus } from "./pageData";

const isBusy = (app: AppStore) => app.selectNewsfeedNewFetchStatus() === fetchStatus.IN_PROGRESS;

const bookmarkCallbacks = (app: AppStore) => ({
  /** Answers whether the server took the change. Signed out, the learner is led to sign in. */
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
  /** Without a page the first one comes anew. */
  onHandleLoadMore: async (page: number | undefined, postTypeId?: number) => {
    if (isBusy(app)) return;
    const [step, segmentId] = [app.selectNewsfeedState(), app.selectUserSegmentId()];
    await app.doFetchNewsfeedPosts(null, step, page, undefined, undefined, postTypeId, segmentId);
  },
  /** A tap on the chosen category lifts the choice. From a screen without posts it leads to those of the category. */
  onHandleChangeCategory: (id: number) => {
    const [status, step] = [app.selectNewsfeedNewFetchStatus(), app.selectNewsfeedState()];
    if (step === NewsfeedStates.FETCH_BOOKMARKS && status === fetchStatus.IDLE)
      navigate(routes.NEWSFEED, { categoryId: id });
    else if (getListStatus(status, step) === fetchStatus.SUCCESS)
      app.doSetCurrentNewsfeedCategory(id === app.selectCurrentNewsfeedCategoryId() ? null : id);
  },
});

/** What can be done on the screens of this store. They are made once for each screen and read the store when they run. */
export const newsfeedCallbacks = (
  app: AppStore,
  toggleDrawer: () => void,
  likes?: Pick<UserLikesCallbacks, "onHandleLike">,
) => ({
  /** Leaves an error for a screen of posts. */
  onErrorRefresh: (postType?: number, contentType = "") =>
    postType ? ways.navigateToNewsfeedPosts(postType, contentType) : ways.navigateToNewsfeed(),
  goToSupportTicket: ways.navigateToSupportTicket,
  feeds: {
    ...bookmarkCallbacks(app),
    ...listCallbacks(app),
    /** Missing on pages without likes. */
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
