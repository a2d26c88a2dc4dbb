/*
 * Holds the action names, addresses and page size of the search. The page size is also the divisor
 * that turns a number of matches into a number of pages, so it has to agree with what the server
 * sends per page.
 */
import { urls } from "@/core/constants";

export const globalSearchActions = Object.freeze({
  GLOBAL_SEARCH_FETCH_REQUEST: "@globalSearch/globalSearchFetchRequest",
  GLOBAL_SEARCH_FETCH_SUCCESS: "@globalSearch/globalSearchFetchSuccess",
  GLOBAL_SEARCH_FETCH_FAILURE: "@globalSearch/globalSearchFetchFailure",
  FETCH_COURSE_BUNDLE_IDS_REQUEST: "@globalSearch/fetchCourseBundleIdsRequest",
  FETCH_COURSE_BUNDLE_IDS_SUCCESS: "@globalSearch/fetchCourseBundleIdsSuccess",
  FETCH_COURSE_BUNDLE_IDS_FAILURE: "@globalSearch/fetchCourseBundleIdsFailure",
} as const);

/**
 * The addresses are put together when the module loads, so a later change of the base URL does not
 * reach them.
 */
export const API_URLS = Object.freeze({
  GLOBAL_SEARCH_API: `${urls.API_BASE_URL}/learner/v1/search`,
  BUNDLE_IDS: `${urls.API_BASE_URL}/learner/v17/courses/bundle_ids`,
});

/** Number of search results per page. */
export const PAGINATION_SIZE = 10;

/** Whether a search was started. */
export const GlobalSearchStates = Object.freeze({ INITIAL: 0, FETCH_SEARCH_RESULT: 1 } as const);
