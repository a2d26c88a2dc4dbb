/*
 * Provides the empty feeds state and the defaults that its lists and errors start from. These are
 * functions, so that callers get new objects and arrays rather than sharing one instance.
 */
import { apiErrorCodes, fetchStatus } from "@/core/constants";
import { fetchType } from "./constants";
import type { FeedsError, FeedsList, FeedsState, PostTypesFeedsData } from "./models";

const { IDLE } = fetchStatus;

/**
 * Fills both fields. A code of 0 or an empty string also becomes UNKNOWN_ERROR, because `||` is
 * used. Called without an argument, it gives the resting value of an error field, so whether a
 * request has failed must be read from `fetchStatus` and not from the code.
 */
export const toError = (
  error?: { errorCode?: number | string; errorMessage?: string | null } | null,
): FeedsError => ({
  errorCode: error?.errorCode || apiErrorCodes.UNKNOWN_ERROR,
  errorMessage: error?.errorMessage || null,
});

const noList = (): FeedsList => ({
  fetchStatus: IDLE,
  fetchType: fetchType.FIRST_LOAD,
  totalPages: 0,
  currentPage: 0,
  postIds: [],
  pinnedPostIds: [],
  error: toError(),
});

export const noPostTypeList = (): PostTypesFeedsData => ({
  ...noList(),
  fetchType: fetchType.NO_LOAD,
  sliderPostIds: [],
});

/**
 * `shouldFetchBookmarks` starts as true, since an empty list here means that nothing was loaded,
 * not that the learner has no bookmarks.
 */
export const FeedsInitialData = (): FeedsState => ({
  allPostDetailedData: {},
  feedsBookmarksFetchStatus: IDLE,
  updateBookMarkPostFetchStatus: IDLE,
  feedsBookMarkedPostDetails: {},
  shouldFetchBookmarks: true,
  feedBookMarksData: {
    bookMarkedPosts: {},
    bookMarkIds: [],
    bookMarksSummary: { totalMatchedRecords: 0, totalMatchedPages: 0, pageNumber: 0 },
    error: toError(),
  },
  userLikedPosts: {},
  allFeeds: noList(),
  postTypesDetails: { fetchStatus: IDLE, postTypeById: {}, postTypeAllIds: [] },
  postTypesFeeds: {},
  feedsDetails: {},
  categoryDetails: {},
  tagDetails: {},
  currentPostTypeId: 0,
  currentPostContentTypeId: 0,
  currentFeedId: 0,
  currentFeedSlugId: null,
  currentSelectedCategoryId: 0,
  currentSelectedTagIds: [],
});
