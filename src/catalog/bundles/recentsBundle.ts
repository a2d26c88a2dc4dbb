import {
  type CacheRestoreState,
  cacheRestoreState,
  type FetchStatus,
  fetchStatus,
  type ValueOf,
} from "@/core/constants";
import { type Bundle, doNothing, stateBundle } from "@/core/store";
import { recentsBundleState } from "@/courses";
import type { RecentProduct } from "../models/recents";
import type { RecentWidgetParams } from "../models/widgets";

export interface AllRecentProducts {
  recentProducts: Record<number, RecentProduct>;
  /** Keys of products, the latest first. */
  recentProductOrder: number[];
  recentBundleState: ValueOf<typeof recentsBundleState>;
  shouldLoadRecentProducts: boolean;
  widgetParams: RecentWidgetParams;
  fetchStatus: FetchStatus;
  error: string;
  cacheRestoreState: CacheRestoreState;
  /** How many the last restore has left. */
  recentProductLength?: number;
}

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

const initial: AllRecentProducts = {
  recentProducts: {},
  recentProductOrder: [],
  recentBundleState: recentsBundleState.IDLE,
  shouldLoadRecentProducts: false,
  widgetParams: {},
  fetchStatus: fetchStatus.IDLE,
  error: "",
  cacheRestoreState: cacheRestoreState.NOT_RESTORED,
};

/** Products opened lately. */
export const recentsBundle: Bundle = {
  ...stateBundle("recentsBundle", initial),
  selectRecentlyAccessedProducts: (state) => state.recentsBundle.recentProducts,
  selectRecentlyAccessedProductsOrder: (state) => state.recentsBundle.recentProductOrder,
  selectShouldLoadRecentProducts: (state) => state.recentsBundle.shouldLoadRecentProducts,
  selectRecentProductsWidgetParams: (state) => state.recentsBundle.widgetParams,
  selectRecentProductCacheRestoreState: (state) => state.recentsBundle.cacheRestoreState,
  selectRecentProductFetchStatus: (state) => state.recentsBundle.fetchStatus,
  selectRecentProductBundleState: (state) => state.recentsBundle.recentBundleState,
  doLoadRecentlyAccesedCourse: doNothing,
};
