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
  /** What the hits were found by. */
  keyword: string;
  /** The bundles that hold a course. */
  bundleIdsForCourseData: { bundleIds: number[]; fetchBundleIdsStatus: FetchStatus };
}

const { IDLE, IN_PROGRESS, SUCCESS, FAILED } = fetchStatus;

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

/** The way to a hit and back keeps the hits. */
const keepingScreens: (string | null)[] = [screens.COURSE_DETAILS, screens.LESSON_PLAYER];

function afterSearch(state: GlobalSearch, { type, data }: Action): GlobalSearch {
  // Another screen has made a fresh start meanwhile.
  if (state.fetchStatus !== IN_PROGRESS) return state;
  if (type === actions.GLOBAL_SEARCH_FETCH_FAILURE)
    return { ...state, fetchStatus: FAILED, error: data || "" };
  const globalSearchData = setSearchResult(data, state);
  return { ...state, fetchStatus: SUCCESS, globalSearchData, keyword: data.keyword };
}

function afterBundleIds(state: GlobalSearch, { type, data }: Action): GlobalSearch {
  const held = state.bundleIdsForCourseData;
  if (held.fetchBundleIdsStatus !== IN_PROGRESS) return state;
  if (type === actions.FETCH_COURSE_BUNDLE_IDS_SUCCESS)
    return {
      ...state,
      bundleIdsForCourseData: { bundleIds: data.bundle_ids, fetchBundleIdsStatus: SUCCESS },
    };
  const bundleIdsForCourseData = { ...held, fetchBundleIdsStatus: FAILED };
  return { ...state, bundleIdsForCourseData, error: data || "" };
}

export function reducer(state: GlobalSearch = GlobalSearchInitialState, action: Action): GlobalSearch {
  switch (action.type) {
    case actions.GLOBAL_SEARCH_FETCH_REQUEST:
      return {
        ...state,
        // What another word has found is no answer to this one.
        ...(action.keyword !== state.keyword && {
          globalSearchData: GlobalSearchInitialState.globalSearchData,
          keyword: action.keyword,
        }),
        fetchStatus: IN_PROGRESS,
        globalSearchState: GlobalSearchStates.FETCH_SEARCH_RESULT,
      };
    case actions.GLOBAL_SEARCH_FETCH_SUCCESS:
    case actions.GLOBAL_SEARCH_FETCH_FAILURE:
      return afterSearch(state, action);
    case actions.FETCH_COURSE_BUNDLE_IDS_REQUEST: {
      const held = state.bundleIdsForCourseData;
      return { ...state, bundleIdsForCourseData: { ...held, fetchBundleIdsStatus: IN_PROGRESS } };
    }
    case actions.FETCH_COURSE_BUNDLE_IDS_SUCCESS:
    case actions.FETCH_COURSE_BUNDLE_IDS_FAILURE:
      return afterBundleIds(state, action);
    case notifications.NAVIGATION_CHANGED: {
      const { currentScreen, prevScreen } = action;
      const isOnTheWay = keepingScreens.includes(currentScreen) || keepingScreens.includes(prevScreen);
      return isOnTheWay ? state : GlobalSearchInitialState;
    }
    default:
      return state;
  }
}
