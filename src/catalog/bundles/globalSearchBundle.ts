/*
 * Searches the lessons by keyword, page by page, and looks up the bundles that contain a course.
 * When the search page opens, the reactor waits for the products and then starts the first search
 * from the route parameters; further pages or narrower filters need a direct call of
 * doFetchGlobalSearchResult. Both action creators only build a request and the messages about it,
 * and the imported reducer keeps the results. The bundle lookup has its own messages and isn't
 * started by the reactor.
 */
import { type RequestFailure, run } from "@/core/app-state";
import { getCustomerConfig } from "@/core/config";
import { type FetchStatus, fetchStatus, navigatorScreens } from "@/core/constants";
import { CourseType, SearchTypes } from "@/core/enums";
import { type Bare, type Bundle, createSelector } from "@/core/store";
import type { Hits } from "../models/search";
import { API_URLS, globalSearchActions as actions, PAGINATION_SIZE } from "../search/constants";
import { noAnswer, type SearchAnswer, type SearchResult } from "../search/hits";
import { type GlobalSearch, reducer } from "../search/reducer";

declare global {
  interface StoreStates {
    globalSearchBundle: GlobalSearch;
  }
  interface StoreSelectors {
    selectGlobalSearchResults: Hits;
    selectGlobalSearchState: number;
    selectGlobalSearchFetchStatus: FetchStatus;
    /**
     * Both "" and null are falsy, so a plain truthiness test tells whether there is an error.
     */
    selectGlobalSearchError: RequestFailure | "" | null;
    selectGlobalSearchKeyword: string;
    selectBundleIdsForCourseSearch: GlobalSearch["bundleIdsForCourseData"];
  }
  interface StoreActions {
    /** Fetches one page of the lessons that match a keyword. The first page is 1. */
    doFetchGlobalSearchResult(
      isLoggedIn: boolean,
      segmentId: number | null,
      keyword: string,
      searchType: SearchTypes,
      pageNumber?: number,
      bundleId?: number,
      productType?: number,
      productIds?: readonly number[],
    ): Promise<void>;
    /**
     * The result isn't returned: the promise resolves to nothing, and the ids are read with
     * selectBundleIdsForCourseSearch.
     */
    doGetBundleIdsForCourse(courseId: number): Promise<void>;
  }
  interface StoreMessages {
    [actions.GLOBAL_SEARCH_FETCH_REQUEST]: Bare;
    [actions.GLOBAL_SEARCH_FETCH_SUCCESS]: { data: SearchResult };
    [actions.GLOBAL_SEARCH_FETCH_FAILURE]: { data: RequestFailure };
    [actions.FETCH_COURSE_BUNDLE_IDS_REQUEST]: Bare;
    [actions.FETCH_COURSE_BUNDLE_IDS_SUCCESS]: { data: { bundle_ids: number[] } };
    [actions.FETCH_COURSE_BUNDLE_IDS_FAILURE]: { data: RequestFailure };
  }
}

const doFetchGlobalSearchResult: Bundle["doFetchGlobalSearchResult"] =
  (_isLoggedIn, segmentId, keyword, searchType, pageNumber, bundleId, productType, productIds) =>
  (context) => {
    // The filters are left out when they have no effect: a bundleId of 0, a product type of
    // INVALID or an empty list of product ids. The type may arrive as text, so "2" and 2 both
    // become 2. With a page size of 20, page 3 would give the offset (3 - 1) * 20 = 40, and a
    // missing page or page 0 gives 0.
    const search = {
      segment_id: segmentId,
      type: Number.parseInt(String(searchType), 10),
      keyword,
      page_size: PAGINATION_SIZE,
      // The server expects the offset of the first hit, not a page number.
      page: ((pageNumber || 1) - 1) * PAGINATION_SIZE,
      ...(bundleId && { bundle_id: bundleId }),
      ...(productType && productType !== CourseType.INVALID && { product_type: productType }),
      ...(productIds?.length && { product_ids: productIds }),
    };
    // The school stays outside `search`, and so it isn't part of the key, which is the serialized
    // `search`. Any new filter has to go into `search` to make requests distinguishable.
    const body = { school_id: getCustomerConfig().SCHOOL_ID, search };
    return run<SearchAnswer>(context, {
      start: { type: actions.GLOBAL_SEARCH_FETCH_REQUEST },
      key: JSON.stringify(search),
      // An empty keyword has no hits, so no request is needed.
      request: async () =>
        keyword ? context.httpApi.post(API_URLS.GLOBAL_SEARCH_API, body) : { response: noAnswer },
      // Keyword and page travel with the hits, so the reducer can tell which search they belong
      // to. pageNumber is passed on as given and is undefined for a call without a page, although
      // the offset was computed for page 1.
      succeed: (response) => ({
        type: actions.GLOBAL_SEARCH_FETCH_SUCCESS,
        data: { ...response, keyword, pageNumber },
      }),
      fail: (data) => ({ type: actions.GLOBAL_SEARCH_FETCH_FAILURE, data }),
    });
  };

const doGetBundleIdsForCourse: Bundle["doGetBundleIdsForCourse"] = (courseId) => (context) =>
  run<{ bundle_ids: number[] }>(context, {
    start: { type: actions.FETCH_COURSE_BUNDLE_IDS_REQUEST },
    key: courseId,
    request: () => context.httpApi.get(API_URLS.BUNDLE_IDS, { course_id: courseId }),
    succeed: (data) => ({ type: actions.FETCH_COURSE_BUNDLE_IDS_SUCCESS, data }),
    fail: (data) => ({ type: actions.FETCH_COURSE_BUNDLE_IDS_FAILURE, data }),
  });

/** The search for lessons in all products of the school. */
export const globalSearchBundle: Bundle = {
  name: "globalSearchBundle",
  getReducer: () => reducer,
  learnerState: "all",
  selectGlobalSearchResults: (state) => state.globalSearchBundle.globalSearchData,
  selectGlobalSearchState: (state) => state.globalSearchBundle.globalSearchState,
  selectGlobalSearchFetchStatus: (state) => state.globalSearchBundle.fetchStatus,
  selectGlobalSearchError: (state) => state.globalSearchBundle.error,
  selectGlobalSearchKeyword: (state) => state.globalSearchBundle.keyword,
  selectBundleIdsForCourseSearch: (state) => state.globalSearchBundle.bundleIdsForCourseData,
  doFetchGlobalSearchResult,
  doGetBundleIdsForCourse,

  /**
   * Fetches the results when the search page opens with a keyword in its route parameters. A search for
   * products needs no request, because it only filters the products that are already loaded.
   */
  reactShouldFetchGlobalSearchResult: createSelector(
    "selectGlobalSearchFetchStatus",
    "selectNavigationCurrentScreen",
    "selectSharedIsUserLoggedIn",
    "selectUserSegmentId",
    "selectNavigationData",
    "selectAllProductIds",
    "selectProducts",
    (status, screen, isSignedIn, segmentId, { search, searchType }, productIds, products) => {
      // The products must have loaded because their ids become the product_ids filter. With an
      // empty list the filter would be dropped and the search wouldn't be limited to those
      // products.
      const isDue =
        screen === navigatorScreens.GLOBAL_SEARCH &&
        status === fetchStatus.IDLE &&
        products.fetchStatus === fetchStatus.SUCCESS;
      // Route parameters can be text, hence the conversion before the comparison. Without a
      // searchType, nothing is fetched.
      if (!isDue || !searchType || Number(searchType) === SearchTypes.PRODUCTS) return undefined;
      // The arguments are positional: the three undefined values stand for page, bundle and
      // product type, so this is the first page without these filters. A searchType that isn't a
      // number, such as "abc", becomes NaN and then GLOBAL. A missing search text becomes "",
      // which doesFetchGlobalSearchResult answers without contacting the server.
      return {
        actionCreator: "doFetchGlobalSearchResult",
        args: [
          isSignedIn,
          segmentId,
          String(search || ""),
          (Number(searchType) || SearchTypes.GLOBAL) as SearchTypes,
          undefined,
          undefined,
          undefined,
          productIds,
        ],
      };
    },
  ),
};
