import type { RequestFailure } from "@/core/app-state";
import { type FetchStatus, fetchStatus } from "@/core/constants";
import { type Bundle, fetchNothing, stateBundle } from "@/core/store";
import type { SearchTypes } from "@/ui-mobile/enums";
import type { Hits } from "../models/search";

interface GlobalSearch {
  globalSearchData: Hits;
  /** 1 once something was searched for. */
  globalSearchState: number;
  fetchStatus: FetchStatus;
  error: RequestFailure | "" | null;
  /** What the hits were found by. */
  keyword: string;
  bundleIdsForCourseData: { bundleIds: number[]; fetchBundleIdsStatus: FetchStatus };
}

declare global {
  interface StoreStates {
    globalSearchBundle: GlobalSearch;
  }
  interface StoreSelectors {
    selectGlobalSearchResults: Hits;
    selectGlobalSearchState: number;
    selectGlobalSearchFetchStatus: FetchStatus;
    selectGlobalSearchError: RequestFailure | "" | null;
    selectGlobalSearchKeyword: string;
    selectBundleIdsForCourseSearch: GlobalSearch["bundleIdsForCourseData"];
  }
  interface StoreActions {
    doFetchGlobalSearchResult(
      isLoggedIn: boolean,
      segmentId: number | null,
      keyword: string,
      searchType: SearchTypes,
      page?: number,
      bundleId?: number,
      productType?: number,
      productIds?: number[],
    ): Promise<void>;
    /** Finds the bundles that hold a course. */
    doGetBundleIdsForCourse(courseId: number): Promise<void>;
  }
}

const initial: GlobalSearch = {
  globalSearchData: {
    hitsData: [],
    summary: { pageNumber: 1, totalMatchedPages: 0, totalMatchedRecords: 0 },
  },
  globalSearchState: 0,
  fetchStatus: fetchStatus.IDLE,
  error: null,
  keyword: "",
  bundleIdsForCourseData: { bundleIds: [], fetchBundleIdsStatus: fetchStatus.FAILED },
};

/** The search over everything. */
export const globalSearchBundle: Bundle = {
  ...stateBundle("globalSearchBundle", initial),
  selectGlobalSearchResults: (state) => state.globalSearchBundle.globalSearchData,
  selectGlobalSearchState: (state) => state.globalSearchBundle.globalSearchState,
  selectGlobalSearchFetchStatus: (state) => state.globalSearchBundle.fetchStatus,
  selectGlobalSearchError: (state) => state.globalSearchBundle.error,
  selectGlobalSearchKeyword: (state) => state.globalSearchBundle.keyword,
  selectBundleIdsForCourseSearch: (state) => state.globalSearchBundle.bundleIdsForCourseData,
  doFetchGlobalSearchResult: fetchNothing,
  doGetBundleIdsForCourse: fetchNothing,
};
