/*
 * Holds the lesson search results and, separately, a lookup of the bundle ids for a course. Each
 * of the two has its own status: a request sets it to IN_PROGRESS, and a success or failure is
 * accepted only while it still has that value. Both write failures to the same `error` field.
 * Opening an unrelated screen returns everything to the initial state, which also makes any
 * pending response unwanted.
 */
import type { RequestFailure } from "@/core/app-state";
import { type FetchStatus, fetchStatus, notifications, navigatorScreens as screens } from "@/core/constants";
import type { Action } from "@/core/store";
import type { Hits } from "../models/search";
import { globalSearchActions as actions, GlobalSearchStates } from "./constants";
import { setSearchResult } from "./hits";

export interface GlobalSearch {
  globalSearchData: Hits;
  /** One of `GlobalSearchStates`. */
  globalSearchState: number;
  fetchStatus: FetchStatus;
  error: RequestFailure | "" | null;
  /** The keyword of the current hits. */
  keyword: string;
  bundleIdsForCourseData: { bundleIds: number[]; fetchBundleIdsStatus: FetchStatus };
}

const { IDLE, IN_PROGRESS, SUCCESS, FAILED } = fetchStatus;

/**
 * Resets return this very object, so it must never be changed in place.
 */
export const GlobalSearchInitialState: GlobalSearch = {
  globalSearchData: {
    hitsData: [],
    summary: { pageNumber: 1, totalMatchedPages: 0, totalMatchedRecords: 0 },
  },
  globalSearchState: GlobalSearchStates.INITIAL,
  fetchStatus: IDLE,
  error: null,
  keyword: "",
  bundleIdsForCourseData: { bundleIds: [], fetchBundleIdsStatus: IDLE },
};

/** While one of these screens is open, the search results are kept for the learner's return. */
const keepingScreens: (string | null)[] = [screens.COURSE_DETAILS, screens.LESSON_PLAYER];

export function reducer(state: GlobalSearch = GlobalSearchInitialState, action: Action): GlobalSearch {
  const { bundleIdsForCourseData: held } = state;
  // If another screen has reset the search since the request was sent, the response is ignored.
  const isAwaited = state.fetchStatus === IN_PROGRESS;
  const areIdsAwaited = held.fetchBundleIdsStatus === IN_PROGRESS;
  switch (action.type) {
    case actions.GLOBAL_SEARCH_FETCH_REQUEST:
      // The old hits and keyword stay, so the results remain visible while the next ones load.
      return {
        ...state,
        fetchStatus: IN_PROGRESS,
        globalSearchState: GlobalSearchStates.FETCH_SEARCH_RESULT,
      };
    case actions.GLOBAL_SEARCH_FETCH_SUCCESS: {
      if (!isAwaited) return state;
      // The whole old state is passed on because a further page of the same keyword extends the
      // old hits, while another keyword replaces them.
      const globalSearchData = setSearchResult(action.data, state);
      return { ...state, fetchStatus: SUCCESS, globalSearchData, keyword: action.data.keyword };
    }
    case actions.GLOBAL_SEARCH_FETCH_FAILURE:
      // Hits and keyword are untouched, so a failed second page leaves the first one on display.
      return isAwaited ? { ...state, fetchStatus: FAILED, error: action.data } : state;
    case actions.FETCH_COURSE_BUNDLE_IDS_REQUEST:
      return { ...state, bundleIdsForCourseData: { ...held, fetchBundleIdsStatus: IN_PROGRESS } };
    case actions.FETCH_COURSE_BUNDLE_IDS_SUCCESS: {
      const { bundle_ids: bundleIds } = action.data;
      return areIdsAwaited
        ? { ...state, bundleIdsForCourseData: { bundleIds, fetchBundleIdsStatus: SUCCESS } }
        : state;
    }
    case actions.FETCH_COURSE_BUNDLE_IDS_FAILURE:
      return areIdsAwaited
        ? {
            ...state,
            bundleIdsForCourseData: { ...held, fetchBundleIdsStatus: FAILED },
            error: action.data,
          }
        : state;
    case notifications.NAVIGATION_CHANGED: {
      const { currentScreen, prevScreen } = action;
      // Both directions count. From search to the lesson player, `currentScreen` matches; on the
      // way back, `prevScreen` does. From search to the store neither matches, so the state is
      // reset, and the IDLE status tells the search hooks to repeat a search that is still
      // entered.
      const isOnTheWay = keepingScreens.includes(currentScreen) || keepingScreens.includes(prevScreen);
      return isOnTheWay ? state : GlobalSearchInitialState;
    }
    default:
      return state;
  }
}
