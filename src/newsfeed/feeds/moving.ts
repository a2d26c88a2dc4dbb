import { fetchStatus, navigatorScreens as screens } from "@/core/constants";
import type { NavigationChange } from "@/navigation";
import { fetchType } from "./constants";
import { withDetails } from "./details";
import { noPostTypeList, toError } from "./initial";
import type { FeedsState } from "./models";

const { IDLE, FAILED } = fetchStatus;

const filtered: readonly string[] = [
  screens.NEWSFEED,
  screens.NEWSFEED_DETAILS,
  screens.NEWSFEED_CATEGORY,
  screens.NEWSFEED_BOOKMARKS,
  screens.NEWSFEED_POST_TYPES,
  screens.NEWSFEED_LIKES,
];
export const isCurrentScreenIsPartOfNewsFeeds = (screen?: string | null): boolean =>
  filtered.includes(screen ?? "");

/** Marks a list for a refetch. Its posts stay visible until the response arrives, unless the list is emptied. */
function anew<List extends { postIds: number[] }>(list: List, isEmptied = false) {
  const isHeld = list.postIds.length > 0 || isEmptied;
  return {
    ...list,
    fetchStatus: IDLE,
    fetchType: isHeld ? fetchType.REFRESH : fetchType.FIRST_LOAD,
    error: toError(),
    ...(isEmptied && { postIds: [], currentPage: 0, totalPages: 0 }),
  };
}

/**
 * When the learner returns from one of these screens to a post, the post is fetched again. After a quiz, for example,
 * the post that contains the quiz shows the result.
 */
const changing: readonly (string | null)[] = [screens.TEST_PLAYER];
const detailScreens: readonly string[] = [screens.NEWSFEED_DETAILS, screens.NEWSFEED_POST_DETAILS];

function toCategory(value: unknown): number | undefined {
  return value === undefined || Number.isNaN(Number(value)) ? undefined : Number(value);
}

export function setStateOnNavigationChanged(
  state: FeedsState,
  change: NavigationChange,
): Partial<FeedsState> {
  const { currentScreen, prevScreen, isForwardNavigation, params = {} } = change;
  const slug = typeof params.postId === "string" ? params.postId : null;
  const postType = Number(params.postType) || 0;
  const isHome = currentScreen === screens.NEWSFEED && isForwardNavigation;
  const isList = currentScreen === screens.NEWSFEED_POSTS;
  const areBookmarksDue = currentScreen === screens.NEWSFEED_BOOKMARKS && isForwardNavigation;
  const isDetailDue =
    slug && detailScreens.includes(currentScreen) && (isForwardNavigation || changing.includes(prevScreen));
  const chosen = isCurrentScreenIsPartOfNewsFeeds(currentScreen) ? toCategory(params.categoryId) : undefined;
  const { feedsBookmarksFetchStatus: bookmarks } = state;
  return {
    allFeeds:
      state.currentSelectedCategoryId || isHome
        ? anew(state.allFeeds)
        : { ...state.allFeeds, error: toError() },
    ...(postType &&
      isList &&
      isForwardNavigation && {
        postTypesFeeds: {
          ...state.postTypesFeeds,
          [postType]: anew(state.postTypesFeeds[postType] ?? noPostTypeList()),
        },
      }),
    // Post details are only cleared on forward navigation. The calendar of posts needs them when the learner
    // goes back to it.
    ...(isList && isForwardNavigation && params.resetFeedsDetailsFetchData === true && { feedsDetails: {} }),
    ...(isDetailDue &&
      withDetails(state, slug, { fetchStatus: IDLE, fetchType: fetchType.FIRST_LOAD, error: toError() })),
    currentFeedSlugId: slug,
    currentPostTypeId: postType,
    currentPostContentTypeId: (params.currentContentTypeId as string | undefined) ?? null,
    currentSelectedCategoryId: chosen ?? state.currentSelectedCategoryId,
    currentSelectedTagIds: [],
    feedsBookmarksFetchStatus: bookmarks === FAILED ? IDLE : bookmarks,
    // Fetches the bookmarks again, because the learner may have added some on the school's website.
    shouldFetchBookmarks: state.shouldFetchBookmarks || areBookmarksDue,
  };
}

/** Marks the visible lists and the open post for a refetch with the new category. */
export function resetFeedsFetchStatusOnCategoryChange(state: FeedsState): Partial<FeedsState> {
  const { currentPostTypeId: type, currentFeedSlugId: slug, postTypesFeeds } = state;
  return {
    allFeeds: anew(state.allFeeds, true),
    ...(type && {
      postTypesFeeds: { ...postTypesFeeds, [type]: anew(postTypesFeeds[type] ?? noPostTypeList(), true) },
    }),
    ...(slug &&
      withDetails(state, slug, { fetchStatus: IDLE, fetchType: fetchType.FIRST_LOAD, error: toError() })),
  };
}

/**
 * Removes the details of all posts after a purchase, so that they are fetched again. The learner may now have access to
 * the courses in these posts.
 */
export const askDetailsAnew = (): Partial<FeedsState> => ({ feedsDetails: {} });
