import {
  type CacheRestoreState,
  cacheRestoreState,
  type FetchStatus,
  fetchStatus,
  type ValueOf,
} from "@/core/constants";
import { type Bundle, fetchNothing, stateBundle } from "@/core/store";
import type { NewsfeedPostType } from "../models/posts";
import type { PromoPosts, PromoWidgetParams } from "../models/widgets";
import { promoBundleStates } from "../widgets/data/constants";

interface PromoState {
  promoPosts: PromoPosts;
  postTypes: NewsfeedPostType[];
  /** Of the last request of either kind. */
  fetchStatus: FetchStatus;
  promoBundleState: ValueOf<typeof promoBundleStates>;
  shouldFetchPromo: boolean;
  cacheRestoreState: CacheRestoreState;
  widgetParams: PromoWidgetParams;
  error?: string;
}

declare global {
  interface StoreStates {
    promoBundle: PromoState;
  }
  interface StoreSelectors {
    selectPromoPosts: PromoPosts;
    selectPromoPostTypes: NewsfeedPostType[];
    selectPromoPostFetchStatus: FetchStatus;
    selectPromoPostState: PromoState["promoBundleState"];
    selectPromoError: string | undefined;
    selectPromoCacheRestoreState: CacheRestoreState;
    selectPromoWidgetParams: PromoWidgetParams;
    selectShouldFetchPromo: boolean;
  }
  interface StoreActions {
    doFetchPromoPostTypes(): Promise<void>;
    doFetchAllPromosPostsInPromoBundle(
      postTypes: readonly NewsfeedPostType[],
      segmentId: number | null,
      widgetParams: PromoWidgetParams,
    ): Promise<void>;
  }
}

const initial: PromoState = {
  promoPosts: {},
  postTypes: [],
  fetchStatus: fetchStatus.IDLE,
  promoBundleState: promoBundleStates.INITIAL,
  shouldFetchPromo: false,
  cacheRestoreState: cacheRestoreState.NOT_RESTORED,
  widgetParams: {},
};

/** Promoted posts. */
export const promoBundle: Bundle = {
  ...stateBundle("promoBundle", initial),
  selectPromoPosts: (state) => state.promoBundle.promoPosts,
  selectPromoPostTypes: (state) => state.promoBundle.postTypes,
  selectPromoPostFetchStatus: (state) => state.promoBundle.fetchStatus,
  selectPromoPostState: (state) => state.promoBundle.promoBundleState,
  selectPromoError: (state) => state.promoBundle.error,
  selectPromoCacheRestoreState: (state) => state.promoBundle.cacheRestoreState,
  selectPromoWidgetParams: (state) => state.promoBundle.widgetParams,
  selectShouldFetchPromo: (state) => state.promoBundle.shouldFetchPromo,
  doFetchPromoPostTypes: fetchNothing,
  doFetchAllPromosPostsInPromoBundle: fetchNothing,
};
