/*
 * Builds the object of callbacks that the newsfeed screens use, on top of the store and the
 * navigation functions. List callbacks collect the current filters from selectors and pass them to
 * fetch actions, bookmark callbacks check the sign-in first, and post callbacks look details up by
 * slug. No state is kept here: values are read from the store at the time of a call, which is why
 * the object can live as long as its screen. Checks of the fetch status prevent duplicate requests
 * in some of the callbacks.
 */
import { getCustomerConfig } from "@/core/config";
import { fetchStatus, navigatorScreens as routes } from "@/core/constants";
import { PostContentTypes } from "@/core/enums";
import type { AppStore } from "@/core/store";
import { decodeEscapes } from "@/core/utils";
import { sharing } from "@/platform/share";
import { slugInAddress } from "../api/requests";
import type { UserLikesCallbacks } from "../likes/userLikes";
import { fetchType, type LoadKind } from "./constants";
import { feedsNavigation } from "./feedsNavigation";
import type { AllPostDetailedData } from "./models";

const { IDLE, IN_PROGRESS } = fetchStatus;
const { FIRST_LOAD, REFRESH, LOAD_MORE } = fetchType;

function listCallbacks(app: AppStore) {
  // The arguments that both list actions have in common, in the order they expect. `as const`
  // keeps this a tuple, so that it can be spread into positional parameters. Changing the order
  // here affects both actions.
  const pageArgs = (page: number, kind: LoadKind) =>
    [
      page,
      app.selectFeedsCurrentSelectedCategoryId(),
      app.selectFeedsCurrentSelectedTagIds(),
      app.selectUserSegmentId(),
      kind,
      app.selectNavigationCurrentScreen(),
      app.selectPostTypesDetailsFetchStatus(),
    ] as const;
  // Puts the type id in front of the shared arguments and the dates behind them. Without dates,
  // the action gets no further arguments.
  const fetchOfType = async (page: number, kind: LoadKind, ...dates: string[]) => {
    const type = app.selectFeedsCurrentPostTypeId();
    await app.doFetchFeedsAllPostsFromSelectedPostTypes(type, ...pageArgs(page, kind), ...dates);
  };
  return {
    refreshAllFeeds: async (isRefresh: boolean) => {
      if (app.selectFeedsAllPostFetchStatus() === IN_PROGRESS) return;
      await app.doFetchFeedsAllPosts(...pageArgs(0, isRefresh ? REFRESH : FIRST_LOAD));
    },
    fetchMoreAllFeeds: async (page: number) => {
      // An IDLE list has no first page yet, so there is nothing to append to.
      if (app.selectFeedsAllPostFetchStatus() === IDLE) return;
      await app.doFetchFeedsAllPosts(...pageArgs(page, LOAD_MORE));
    },
    // `page` counts just for loading more. A first load or a refresh starts at page 0 whatever was
    // passed.
    fetchFeedsListForSelectedPostTypes: async (isRefresh: boolean, isLoadMore: boolean, page = 0) => {
      if (app.selectCurrentPostTypeFeedsFetchStatus() === IN_PROGRESS) return;
      await (isLoadMore ? fetchOfType(page, LOAD_MORE) : fetchOfType(0, isRefresh ? REFRESH : FIRST_LOAD));
    },
    /**
     * Loads the posts between two days, both inclusive. Without dates, the newest posts are loaded. The request is also
     * sent while another one is pending, so that the learner's choice isn't lost.
     */
    fetchPostsTypesFeedsByDateRange: (startDate = "", endDate = "") =>
      fetchOfType(0, REFRESH, startDate, endDate),
    /** Selects a category. If it is already selected, the selection is cleared. */
    onHandleChangeCategory: (id: number) =>
      app.doSetCurrentFeedsSelectedCategory(id === app.selectFeedsCurrentSelectedCategoryId() ? null : id),
    onLoadMoreFeedsBookmarks: (page: number) =>
      app.doFetchFeedsBookmarks(
        app.selectSharedIsUserLoggedIn(),
        page,
        app.selectNavigationCurrentScreen(),
        null,
      ),
    /** Removes promo posts from a list, because they are shown in their own widget. */
    filterExcludePromoPostFromAllPosts: (ids: readonly number[] = []) => {
      const posts = app.selectFeedsAllPostDetailedData();
      const types = app.selectPostTypesDetailsById();
      return ids.filter((id) => {
        // An unloaded post falls back to type id 0. If no type is found, the post is left out as
        // well, so posts appear once both they and their types are known.
        const type = types[posts[id]?.postTypeId ?? 0];
        return type && type.contentType !== PostContentTypes.PROMO;
      });
    },
    getPostTypeName: (id: number) => app.selectPostTypesDetailsById()[id]?.name || "Article",
  };
}

/**
 * Callbacks that add and remove bookmarks. They resolve to whether the server accepted the change, and open the sign-in
 * page for visitors.
 */
function bookmarkCallbacks(app: AppStore) {
  // Besides answering, this opens the sign-in page for visitors, so call it once per action.
  const mayChange = () => {
    if (app.selectSharedIsUserLoggedIn()) return true;
    feedsNavigation.navigateToSignIn();
    return false;
  };
  // The server's removal needs the id of the bookmark, which is looked up by post. Without a held
  // bookmark, no request is sent and the result is false.
  const remove = async (postId: number) => {
    const bookmark = app.selectFeedsBookMarkedPosts()[postId];
    return bookmark ? app.doDeleteFeedsBookmark(bookmark.id, postId) : false;
  };
  return {
    // Works as a toggle: the held mark decides whether the bookmark is removed or added.
    updateBookmark: async (postId: number) => {
      if (!mayChange()) return false;
      return app.selectFeedsBookMarkedPosts()[postId] ? remove(postId) : app.doAddFeedsBookmark(postId);
    },
    removeBookmark: async (postId: number) => mayChange() && remove(postId),
  };
}

const linkTo = (slug: string) => `/learn/newsfeed/${slugInAddress(slug)}`;

function postCallbacks(app: AppStore) {
  const detailsOf = (slug: string) => app.selectFeedsFeedsDetails()[slug] ?? null;
  return {
    getNewsFeedPostDataFromSlug: detailsOf,
    // Takes two steps, because details are kept by slug: the id leads to the post, and its
    // `slugTitle` to the details. The result is null if either is absent.
    getNewsFeedPostDataFromId: (id: number) => {
      const post = app.selectFeedsAllPostDetailedData()[id];
      return post ? detailsOf(post.slugTitle) : null;
    },
    getNewsFeedPostData: async (slug: string) => {
      // Skips the request just while one for this slug is running. Details that are already loaded
      // are fetched again.
      if (detailsOf(slug)?.fetchStatus !== IN_PROGRESS) await app.doFetchFeedPostDetails(slug);
    },
    refreshCurrentFeedDetails: async (slug?: string | null) => {
      // Without a slug there is nothing to reload, so the screen is closed instead.
      if (slug) await app.doFetchFeedPostDetails(slug);
      else feedsNavigation.navigateBack();
    },
    goToNewsFeedComments: (postId: number, slug: string) =>
      app.selectSharedIsUserLoggedIn()
        ? feedsNavigation.navigateToDiscussion(postId, slug, linkTo(slug))
        : feedsNavigation.navigateToSignIn(),
    sharePost: ({ slugTitle = "" }: Partial<AllPostDetailedData>) => {
      const { WEB_URL, NAME = "" } = getCustomerConfig();
      // The slug is used twice: decoded as readable text, and escaped inside the link. The result
      // of sharing isn't awaited.
      void sharing.share(`${decodeEscapes(slugTitle)} ${WEB_URL}${linkTo(slugTitle)}`, NAME);
    },
    setCurrentFeedsSlugId: (slug: string) => app.doSetCurrentFeedsSlugId(slug),
    onSubmitNewsfeedQuestionAnswer: (postId: number, option: number) =>
      app.doAnswerNewsfeedQuestion(postId, option),
  };
}

/** The callbacks are created once for each screen and read the current state when they run. */
export const feedsCallbacks = (
  app: AppStore,
  toggleDrawer: () => void,
  likes?: Pick<UserLikesCallbacks, "onHandleLike">,
) => ({
  ...feedsNavigation,
  ...listCallbacks(app),
  ...bookmarkCallbacks(app),
  ...postCallbacks(app),
  /** Undefined on pages that aren't wrapped in `UserLikesAdapter`. */
  updateLike: likes?.onHandleLike,
  toggleDrawer,
  // Takes no parameters, so arguments from an event handler aren't passed on to the store.
  doClearCache: () => app.doClearCache(),
  /** For error pages: opens the posts of a type or the whole newsfeed. */
  onErrorRefresh: (postTypeId?: number, contentType = "") =>
    postTypeId
      ? feedsNavigation.navigateToNewsfeedPosts(postTypeId, contentType)
      : feedsNavigation.navigateToNewsfeed(),
  doSendBookmarkVisitedEvent: app.doSendBookmarkVisitedEvent,
  doEnrollToCourse: app.doEnrollToCourse,
});
export type FeedsCallbacks = ReturnType<typeof feedsCallbacks>;

/**
 * Hands the category toggle to the widget as its action, so choosing the selected category again
 * clears the filter there too.
 */
export const categoryWidgetConfigOf = ({ onHandleChangeCategory }: FeedsCallbacks) => ({
  navigationRoute: routes.CATGORY_FILTERED_PRODUCTS,
  fetchType: { actionCreator: onHandleChangeCategory },
});
