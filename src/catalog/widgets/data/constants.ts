/*
 * Defines the action types and request phases that connect the widgets' requests with the
 * reducers. The values are frozen and declared `as const`, so that TypeScript can tell actions
 * apart by their literal `type`.
 */
import type { WidgetTypes } from "@/core/enums";

/** The data of the action that a mounted widget dispatches to request its content. */
export interface WidgetDemand<Params> {
  payload: { widgetType?: WidgetTypes; widgetParams: Params };
}

export const categoryActions = Object.freeze({
  CATEGORIES_FETCH_REQUEST: "@category/categoriesFetchRequest",
  CATEGORIES_FETCH_SUCCESS: "@category/categoriesFetchSuccess",
  CATEGORIES_FETCH_FAILURE: "@category/categoriesFetchFailure",
} as const);

export const categoryStates = Object.freeze({ INITIAL: 0, FETCH_CATEGORIES: 1 } as const);

/**
 * The three keys also exist in `promoBundleActions`, so `fetchPostTypes` can work with either
 * object. The prefixes of the values keep the two widgets' actions apart.
 */
export const postTypeBundleActions = Object.freeze({
  POST_TYPES_WIDGET_FETCH_REQUEST: "@postTypesBundle/postTypesWidgetFetchRequest",
  POST_TYPES_WIDGET_FETCH_SUCCESS: "@postTypesBundle/postTypesWidgetFetchSuccess",
  POST_TYPES_WIDGET_FETCH_FAILURE: "@postTypesBundle/postTypesWidgetFetchFailure",
} as const);

export const postTypesBundleStates = Object.freeze({ INITIAL: 0, FETCH_POST_TYPES: 1 } as const);

export const promoBundleActions = Object.freeze({
  POST_TYPES_WIDGET_FETCH_REQUEST: "@promoBundle/postTypesWidgetFetchRequest",
  POST_TYPES_WIDGET_FETCH_SUCCESS: "@promoBundle/postTypesFetchSuccess",
  POST_TYPES_WIDGET_FETCH_FAILURE: "@promoBundle/postTypesFetchFailure",
  PROMOS_POSTS_WIDGET_FETCH_REQUEST: "@promoBundle/promosPostsFetchRequest",
  PROMOS_POSTS_WIDGET_FETCH_SUCCESS: "@promoBundle/promosPostsFetchSuccess",
  PROMOS_POSTS_WIDGET_FETCH_FAILURE: "@promoBundle/promosPostsFetchFailure",
} as const);

/**
 * This bundle has two kinds of request, one for post types and one for posts, and therefore one
 * phase more than `postTypesBundleStates`.
 */
export const promoBundleStates = Object.freeze({
  INITIAL: 0,
  FETCH_POST_TYPES: 1,
  FETCH_PROMOS_POSTS: 2,
} as const);
