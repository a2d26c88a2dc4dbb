/*
 * Remembers which products were opened recently, in the state and in persistent storage, without
 * asking a server. A `RECENTS_LOADED` message raises a flag, and the reaction then calls
 * `doLoadRecentlyAccesedCourse`, which reads the stored list synchronously. Each opened product
 * updates the state through the reducer and the stored list through `persistFunc`.
 * `cacheRestoreState` links the two: it tells `persistFunc` whether the state already contains the
 * stored entries.
 */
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
import { type Action, type Bare, type Bundle, createSelector, type PersistItem } from "@/core/store";
import { recentsBundleAction as actions, recentsBundleState } from "@/courses";
import type { RecentProduct } from "../models/recents";
import type { RecentWidgetParams } from "../models/widgets";
import type { WidgetDemand } from "../widgets/data/constants";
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
  interface StoreMessages {
    [actions.UPDATE_RECENT_COURSES_REQUEST]: Bare;
    /**
     * The length travels with the stored list because it comes from the widget's current
     * parameters, which may differ from those in use when the list was saved.
     */
    [actions.UPDATE_RECENT_COURSES_SUCCESS]: { data: AllRecentProducts & { recentProductLength: number } };
    [widgetNotifications.RECENTS_LOADED]: WidgetDemand<RecentWidgetParams>;
  }
}

const { UPDATE_RECENTLY_ACCESSED_PRODUCT, CLEAR_CACHE } = notifications;
/**
 * Reading, writing and `learnerState` all use this key. Lists saved under a different key would no
 * longer be found.
 */
const STORED = "widgets:recentsBundle::recents";
const VERSION = cacheVersions.WIDGETS_VERSION;
const NO_AGE_LIMIT = 0;

/**
 * Without a stored list the result is `noRecents`, so callers needn't handle a missing value.
 * Reading can still throw, which `doLoadRecentlyAccesedCourse` catches.
 */
const readStored = (): AllRecentProducts =>
  persist.getValueSync<AllRecentProducts>(STORED, VERSION, NO_AGE_LIMIT) ?? noRecents;

/**
 * Whether clearing the cache also removes the recently opened products. A refresh keeps them, because they can't be
 * fetched from the server.
 */
const isEnd = ({ isRefresh }: Action<typeof CLEAR_CACHE>): boolean => !isRefresh;

function reducer(state: AllRecentProducts = noRecents, action: Action): AllRecentProducts {
  switch (action.type) {
    case widgetNotifications.RECENTS_LOADED:
      return { ...state, shouldLoadRecentProducts: true, widgetParams: action.payload.widgetParams };
    case actions.UPDATE_RECENT_COURSES_REQUEST:
      // Lowering the flag here keeps the reaction from loading the list a second time for the same
      // demand.
      return {
        ...state,
        shouldLoadRecentProducts: false,
        fetchStatus: fetchStatus.IN_PROGRESS,
        recentBundleState: recentsBundleState.LOAD_RECENT_PRODUCTS,
      };
    case actions.UPDATE_RECENT_COURSES_SUCCESS:
      // The stored list replaces the one in the state. Products opened before loading aren't lost,
      // because `persistFunc` has already added them to storage. The fields after the spreads must
      // come last, as they override the values saved with the list. `RESTORED` marks the state as
      // complete from here on.
      return {
        ...state,
        ...setRecentProductList(action.data, action.data.recentProductLength),
        recentProductLength: action.data.recentProductLength,
        fetchStatus: fetchStatus.SUCCESS,
        cacheRestoreState: cacheRestoreState.RESTORED,
      };
    case UPDATE_RECENTLY_ACCESSED_PRODUCT:
      return { ...state, ...setRecentProductsData(state, action.payload) };
    case CLEAR_CACHE:
      return isEnd(action) ? noRecents : state;
    default:
      return state;
  }
}

/**
 * If the stored list hasn't been read yet, the state only contains the products that were opened since the app was
 * started. In this case the new product is added to the stored list, so that the older entries aren't lost.
 */
function persistFunc(_name: string, state: AllRecentProducts, action: Action): PersistItem[] {
  // An ended session returns the key without a value, which removes the list. After a refresh
  // nothing is written, just as the reducer keeps its state.
  if (action.type === CLEAR_CACHE) return isEnd(action) ? [{ key: STORED }] : [];
  if (action.type !== UPDATE_RECENTLY_ACCESSED_PRODUCT) return [];
  // Once restored, `state` is written without applying the action again, so it has to be the state
  // after the reducer has handled the opened product.
  const isRestored = state.cacheRestoreState === cacheRestoreState.RESTORED;
  const stored = isRestored ? state : readStored();
  // The status fields are reset in the stored copy, because they describe the running app and not
  // the list. A copy saved as `RESTORED` would claim that loading had already taken place.
  const value: AllRecentProducts = {
    ...stored,
    ...(isRestored ? undefined : setRecentProductsData(stored, action.payload)),
    fetchStatus: fetchStatus.IDLE,
    cacheRestoreState: cacheRestoreState.NOT_RESTORED,
  };
  return [{ key: STORED, value }];
}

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
      // Shared by both outcomes below, so that loading ends with the same message whether or not
      // the stored list could be read.
      const end = (stored: AllRecentProducts) =>
        dispatch({ type: actions.UPDATE_RECENT_COURSES_SUCCESS, data: { ...stored, recentProductLength } });
      // Dispatched before reading, so that the flag is already lowered when the result arrives.
      dispatch({ type: actions.UPDATE_RECENT_COURSES_REQUEST });
      try {
        end(readStored());
      } catch (error) {
        // An unreadable list is logged and then treated as empty. The status still becomes
        // `SUCCESS`, so a widget isn't left waiting for a list that can't be loaded.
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
