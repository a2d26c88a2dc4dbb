/*
 * Fetches promoted posts in two steps: first the post types, then the posts for each entry that a
 * widget waits for. `reactShouldFetchPromoPostTypes` starts the first step when `shouldFetchPromo`
 * is set. `reactShouldFetchPromoPostInPromoBundle` starts the second once post types are known and
 * entries are waiting. Both steps report through messages to the imported reducer, whose state the
 * selectors and reactions here read.
 */
import { failWith, type RequestFailure, run } from "@/core/app-state";
import { getCustomerConfig } from "@/core/config";
import {
  type CacheRestoreState,
  type FetchStatus,
  fetchStatus,
  newsfeedPaths,
  type widgetNotifications,
} from "@/core/constants";
import { type Bare, type Bundle, createSelector } from "@/core/store";
import type { NewsfeedPostType } from "../models/posts";
import type { PromoPosts, PromoWidgetParams } from "../models/widgets";
import { segmentQuery } from "../products/segmentQuery";
import {
  promoBundleActions as actions,
  promoBundleStates,
  type WidgetDemand,
} from "../widgets/data/constants";
import { fetchPostTypes } from "../widgets/data/fetchPostTypes";
import type { PostsAnswer, PostTypesAnswer } from "../widgets/data/posts";
import { type PromoState, reducer } from "../widgets/data/promoReducer";
import { allPromos, kindsOf, promoKeys, waitingPromos } from "../widgets/data/promos";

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
    /** Fetches a widget's promoted posts, with one request for each post type in `widgetParams`. */
    doFetchAllPromosPostsInPromoBundle(
      postTypes: readonly NewsfeedPostType[],
      segmentId: number | null,
      widgetParams: PromoWidgetParams,
    ): Promise<void>;
  }
  interface StoreMessages {
    [actions.POST_TYPES_WIDGET_FETCH_REQUEST]: Bare;
    [actions.POST_TYPES_WIDGET_FETCH_SUCCESS]: { data: PostTypesAnswer };
    [actions.POST_TYPES_WIDGET_FETCH_FAILURE]: { data: RequestFailure };
    /**
     * The messages about posts carry `postTypeId`, because several requests can be pending at once
     * and each result has to reach its own entry.
     */
    [actions.PROMOS_POSTS_WIDGET_FETCH_REQUEST]: { postTypeId: string };
    [actions.PROMOS_POSTS_WIDGET_FETCH_SUCCESS]: { postTypeId: string; data: PostsAnswer };
    [actions.PROMOS_POSTS_WIDGET_FETCH_FAILURE]: { postTypeId: string; data: RequestFailure };
    [widgetNotifications.PROMO_LOADED]: WidgetDemand<PromoWidgetParams>;
  }
}

/**
 * Uses the same helper as the bundle for post types, but with this bundle's messages, so the two
 * lists are kept and fetched independently.
 */
const doFetchPromoPostTypes: Bundle["doFetchPromoPostTypes"] = () => (context) =>
  fetchPostTypes(context, actions, "promoWidgetBundle");

const doFetchAllPromosPostsInPromoBundle: Bundle["doFetchAllPromosPostsInPromoBundle"] =
  (postTypes, segmentId, widgetParams) => async (context) => {
    // Handles one entry from start to end. `postTypeId` is the entry's key in the state, while
    // `post_type_id` is what the server is asked for; `kindsOf` derives the second from the first
    // and the known post types.
    const fetchEntry = (postTypeId: string) => {
      const post_type_id = kindsOf(postTypeId, postTypes);
      const params = { school_id: getCustomerConfig().SCHOOL_ID, post_type_id, ...segmentQuery(segmentId) };
      // The key is the complete query as text, so entries that differ in type or segment get
      // different keys, and equal queries get equal ones.
      return run<PostsAnswer>(context, {
        start: { type: actions.PROMOS_POSTS_WIDGET_FETCH_REQUEST, postTypeId },
        key: JSON.stringify(params),
        place: postTypeId,
        audience: "everyone",
        request: async () => {
          // Checked inside `request` and not before `run`, so that an unknown type ends as a
          // failure of its own entry and no query without a type is sent.
          if (post_type_id === undefined) throw failWith("Post type not available");
          return context.httpApi.get(newsfeedPaths.NEWSFEED_API, params);
        },
        succeed: (data) => ({ type: actions.PROMOS_POSTS_WIDGET_FETCH_SUCCESS, data, postTypeId }),
        fail: (data) => ({ type: actions.PROMOS_POSTS_WIDGET_FETCH_FAILURE, data, postTypeId }),
      });
    };
    // The entries are requested side by side, and the promise resolves when the last one has
    // ended.
    await Promise.all(promoKeys(widgetParams).map(fetchEntry));
  };

/** Promoted posts, which the widgets show as banners. */
export const promoBundle: Bundle = {
  name: "promoBundle",
  getReducer: () => reducer,
  selectPromoPosts: (state) => state.promoBundle.promoPosts,
  selectPromoPostTypes: (state) => state.promoBundle.postTypes,
  selectPromoPostFetchStatus: (state) => state.promoBundle.fetchStatus,
  selectPromoPostState: (state) => state.promoBundle.promoBundleState,
  selectPromoError: (state) => state.promoBundle.error,
  selectPromoCacheRestoreState: (state) => state.promoBundle.cacheRestoreState,
  selectPromoWidgetParams: (state) => state.promoBundle.widgetParams,
  selectShouldFetchPromo: (state) => state.promoBundle.shouldFetchPromo,
  doFetchPromoPostTypes,
  doFetchAllPromosPostsInPromoBundle,

  reactShouldFetchPromoPostTypes: createSelector("selectShouldFetchPromo", (isWanted) =>
    isWanted ? { actionCreator: "doFetchPromoPostTypes" } : undefined,
  ),
  reactShouldFetchPromoPostInPromoBundle: createSelector(
    "selectPromoPostTypes",
    "selectUserSegmentId",
    "selectPromoPostFetchStatus",
    "selectPromoPostState",
    "selectPromoPosts",
    (postTypes, segmentId, status, step, posts) => {
      // Both conditions are needed. `IN_PROGRESS` on its own could also describe another step, and
      // the step on its own says nothing about whether the request is still running.
      const areTypesAwaited =
        status === fetchStatus.IN_PROGRESS && step === promoBundleStates.FETCH_POST_TYPES;
      const waiting = waitingPromos(posts);
      // Post types are needed to build the queries, so waiting entries stay waiting until the list
      // has at least one type.
      if (areTypesAwaited || !postTypes.length || !waiting.length) return undefined;
      // Keys are strings, and `allPromos` stands for no single type, so it is taken out before the
      // conversion. Waiting keys "12", "15" and `allPromos` give `[12, 15]`.
      const postTypeIds = waiting.filter((key) => key !== allPromos).map(Number);
      return {
        actionCreator: "doFetchAllPromosPostsInPromoBundle",
        args: [postTypes, segmentId, { postTypeIds }],
      };
    },
  ),
};
