import { fetchStatus, navigatorScreens as screens } from "@/core/constants";
import type { NavigationChange } from "@/navigation";
import { fetchType } from "./constants";
import { withDetails } from "./details";
import { noPostTypeList } from "./initial";
import type { FeedsState } from "./models";
import { toError } from "./records";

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

/** A list that is asked for anew. What it holds stays in view until the answer comes. An emptied one has no pages. */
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

/** Places from which a post may come back changed: its quiz was taken. */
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
    // On the way back the list still shows the post that was open in it.
    ...(isList && isForwardNavigation && params.resetFeedsDetailsFetchData === true && { feedsDetails: {} }),
    ...(isDetailDue &&
      withDetails(state, slug, { fetchStatus: IDLE, fetchType: fetchType.FIRST_LOAD, error: toError() })),
    currentFeedSlugId: slug,
    currentPostTypeId: postType,
    currentPostContentTypeId: (params.currentContentTypeId as string | undefined) ?? null,
    currentSelectedCategoryId: chosen ?? state.currentSelectedCategoryId,
    currentSelectedTagIds: [],
    feedsBookmarksFetchStatus: bookmarks === FAILED ? IDLE : bookmarks,
    // The learner may have kept others on the web.
    shouldFetchBookmarks: state.shouldFetchBookmarks || areBookmarksDue,
  };
}

/** Everything in view is asked for by the new category. */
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

/** What the learner may do with embedded courses has changed. The post that led to the checkout lies beneath it. */
export const askDetailsAnew = (): Partial<FeedsState> => ({ feedsDetails: {} });
