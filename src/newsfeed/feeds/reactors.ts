/*
 * Decides from the state which newsfeed data has to be fetched. Each selector returns the name and
 * arguments of an action creator when its screen is open and its data is due, and undefined
 * otherwise. For posts, IDLE means due: navigation and category changes set it, and the request
 * action replaces it with IN_PROGRESS, so the selector doesn't ask twice. A failed list isn't IDLE
 * either and waits until something resets it.
 */
import { getCustomerConfig, isSwitchedOn } from "@/core/config";
import { fetchStatus, navigatorScreens as screens } from "@/core/constants";
import { type Bundle, createSelector } from "@/core/store";
import { fetchType } from "./constants";

/**
 * SUCCESS counts only for bookmarks, which are fetched again on a new visit even though the
 * earlier fetch succeeded.
 */
const { IDLE, SUCCESS } = fetchStatus;

export const reactors = {
  reactorShouldFetchAllFeedsData: createSelector(
    "selectNavigationCurrentScreen",
    "selectFeedsAllFeeds",
    "selectFeedsCurrentSelectedCategoryId",
    "selectFeedsCurrentSelectedTagIds",
    "selectUserSegmentId",
    "selectPostTypesDetailsFetchStatus",
    (screen, list, category, tags, segment, typesStatus) =>
      screen === screens.NEWSFEED && list.fetchStatus === IDLE
        ? {
            actionCreator: "doFetchFeedsAllPosts",
            args: [0, category, tags, segment, list.fetchType || fetchType.FIRST_LOAD, screen, typesStatus],
          }
        : undefined,
  ),
  reactorShouldFetchFeedsBasedOnSelectedDataPostType: createSelector(
    "selectNavigationCurrentScreen",
    "selectFeedsCurrentPostTypeId",
    "selectFeedsFeedsListDataForSelectedPostTypes",
    "selectFeedsCurrentSelectedCategoryId",
    "selectFeedsCurrentSelectedTagIds",
    "selectUserSegmentId",
    "selectPostTypesDetailsFetchStatus",
    (screen, type, list, category, tags, segment, typesStatus) => {
      // Type 0 means that none is selected. A type without a list counts as due, so its first
      // visit starts a fetch; a list that is loading, loaded or failed doesn't.
      if (!type || screen !== screens.NEWSFEED_POSTS || (list && list.fetchStatus !== IDLE)) return undefined;
      const kind = list?.fetchType || fetchType.FIRST_LOAD;
      return {
        actionCreator: "doFetchFeedsAllPostsFromSelectedPostTypes",
        args: [type, 0, category, tags, segment, kind, screen, typesStatus],
      };
    },
  ),
  reactShouldCurrentFeedPostDetails: createSelector(
    "selectNavigationCurrentScreen",
    "selectCurrentFeedsPostFetchStatus",
    "selectFeedsCurrentFeedSlugId",
    (screen, status, slug) =>
      screen === screens.NEWSFEED_POST_DETAILS && status === IDLE && slug
        ? { actionCreator: "doFetchFeedPostDetails", args: [slug] }
        : undefined,
  ),
  reactShouldFetchFeedBookmarks: createSelector(
    "selectNavigationCurrentScreen",
    "selectFeedsBookmarksFetchStatus",
    "selectShouldFetchBookmarks",
    "selectSharedIsUserLoggedIn",
    (screen, status, isDue, isSignedIn) => {
      // While the switch is off, bookmarks aren't requested here, even if they are marked as due.
      if (!isSwitchedOn(getCustomerConfig().is_newsfeed_migrated) || screen !== screens.NEWSFEED_BOOKMARKS)
        return undefined;
      // After a failure, the bookmarks aren't fetched again automatically. The learner can retry on the page.
      return isDue && isSignedIn && (status === IDLE || status === SUCCESS)
        ? { actionCreator: "doFetchFeedsBookmarks", args: [true, null, screen] }
        : undefined;
    },
  ),
} satisfies Partial<Bundle>;
