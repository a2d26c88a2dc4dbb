import {
  type CacheRestoreState,
  cacheRestoreState,
  cacheVersions,
  type FetchStatus,
  fetchStatus,
  notifications,
  widgetNotifications,
} from "@/core/constants";
import { describeError, KvoLogger } from "@/core/log";
import { persist } from "@/core/storage";
import { type Action, type Bundle, createSelector, type PersistItem } from "@/core/store";
import { recentsBundleAction as actions, recentsBundleState } from "@/courses";
import type { RecentProduct } from "../models/recents";
import type { RecentWidgetParams } from "../models/widgets";
import {
  type AllRecentProducts,
  lengthOf,
  noRecents,
  setRecentProductList,
  setRecentProductsData,
} from "../widgets/data/recents";

declare global {
  interface StoreStates {
    recentsBundle: AllRecentProducts;
  }
  interface StoreSelectors {
    selectRecentlyAccessedProducts: Record<number, RecentProduct>;
    selectRecentlyAccessedProductsOrder: number[];
    selectShouldLoadRecentProducts: boolean;
    selectRecentProductsWidgetParams: RecentWidgetParams;
    selectRecentProductCacheRestoreState: CacheRestoreState;
    selectRecentProductFetchStatus: FetchStatus;
    selectRecentProductBundleState: AllRecentProducts["recentBundleState"];
  }
  interface StoreActions {
    doLoadRecentlyAccesedCourse(recentProductLength: number): void;
  }
}

const { UPDATE_RECENTLY_ACCESSED_PRODUCT, CLEAR_CACHE } = notifications;
const STORED = "widgets:recentsBundle::recents";
const VERSION = cacheVersions.WIDGETS_VERSION;
const NO_AGE_LIMIT = 0;

const readStored = (): AllRecentProducts =>
  persist.getValueSync<AllRecentProducts>(STORED, VERSION, NO_AGE_LIMIT) ?? noRecents;

/** A learner who asks for news keeps what they opened: no answer would bring it back. */
const isEnd = ({ type, isRefresh }: Action): boolean => type === CLEAR_CACHE && !isRefresh;

function reducer(state: AllRecentProducts = noRecents, action: Action): AllRecentProducts {
  const { type, payload, data } = action;
  switch (type) {
    case widgetNotifications.RECENTS_LOADED:
      return { ...state, shouldLoadRecentProducts: true, widgetParams: payload.widgetParams };
    case actions.UPDATE_RECENT_COURSES_REQUEST:
      return {
        ...state,
        shouldLoadRecentProducts: false,
        fetchStatus: fetchStatus.IN_PROGRESS,
        recentBundleState: recentsBundleState.LOAD_RECENT_PRODUCTS,
      };
    case actions.UPDATE_RECENT_COURSES_SUCCESS:
      return {
        ...state,
        ...setRecentProductList(data, data.recentProductLength),
        recentProductLength: data.recentProductLength,
        fetchStatus: fetchStatus.SUCCESS,
        cacheRestoreState: cacheRestoreState.RESTORED,
      };
    case UPDATE_RECENTLY_ACCESSED_PRODUCT:
      return { ...state, ...setRecentProductsData(state, payload) };
    case CLEAR_CACHE:
      return isEnd(action) ? noRecents : state;
    default:
      return state;
  }
}

/** Until the stored list was read, the state holds only what was opened since the start: that goes in front of it. */
function persistFunc(_name: string, state: AllRecentProducts, action: Action): PersistItem[] {
  const { type, payload } = action;
  if (type === CLEAR_CACHE) return isEnd(action) ? [{ key: STORED }] : [];
  const isRestored = state.cacheRestoreState === cacheRestoreState.RESTORED;
  const stored = isRestored ? state : readStored();
  const value: AllRecentProducts = {
    ...stored,
    ...(isRestored ? undefined : setRecentProductsData(stored, payload)),
    fetchStatus: fetchStatus.IDLE,
    cacheRestoreState: cacheRestoreState.NOT_RESTORED,
  };
  return [{ key: STORED, value }];
}

/** Products opened lately. */
export const recentsBundle: Bundle = {
  name: "recentsBundle",
  getReducer: () => reducer,
  learnerState: { members: ["recentProducts", "recentProductOrder", "cacheRestoreState"], stored: [STORED] },
  persistActions: [CLEAR_CACHE, UPDATE_RECENTLY_ACCESSED_PRODUCT],
  persistVersion: VERSION,
  persistFunc,
  selectRecentlyAccessedProducts: (state) => state.recentsBundle.recentProducts,
  selectRecentlyAccessedProductsOrder: (state) => state.recentsBundle.recentProductOrder,
  selectShouldLoadRecentProducts: (state) => state.recentsBundle.shouldLoadRecentProducts,
  selectRecentProductsWidgetParams: (state) => state.recentsBundle.widgetParams,
  selectRecentProductCacheRestoreState: (state) => state.recentsBundle.cacheRestoreState,
  selectRecentProductFetchStatus: (state) => state.recentsBundle.fetchStatus,
  selectRecentProductBundleState: (state) => state.recentsBundle.recentBundleState,

  doLoadRecentlyAccesedCourse:
    (recentProductLength) =>
    ({ dispatch }) => {
      const end = (stored: AllRecentProducts) =>
        dispatch({ type: actions.UPDATE_RECENT_COURSES_SUCCESS, data: { ...stored, recentProductLength } });
      dispatch({ type: actions.UPDATE_RECENT_COURSES_REQUEST });
      try {
        end(readStored());
      } catch (error) {
        KvoLogger.error("recents", "recent product cache failed", describeError(error));
        end(noRecents);
      }
    },

  reactShouldLoadRecentProducts: createSelector(
    "selectShouldLoadRecentProducts",
    "selectRecentProductsWidgetParams",
    (isWanted, widgetParams) =>
      isWanted ? { actionCreator: "doLoadRecentlyAccesedCourse", args: [lengthOf(widgetParams)] } : undefined,
  ),
};
