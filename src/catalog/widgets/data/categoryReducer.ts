/*
 * Holds the categories for each content type, products and posts, together with a status for each.
 * When a widget loads, `want` queues its content type unless the categories are already held. The
 * start of a request takes the type off the queue, and its response replaces the entry in
 * `categoryData`. The top-level `fetchStatus` follows the latest event, while the status inside an
 * entry decides whether a response is still awaited.
 */
import type { RequestFailure } from "@/core/app-state";
import {
  type CacheRestoreState,
  cacheRestoreState,
  type FetchStatus,
  fetchStatus,
  notifications,
  type ValueOf,
  widgetNotifications,
} from "@/core/constants";
import { type CategoryContentTypes, categoryContentTypes } from "@/core/enums";
import type { Action } from "@/core/store";
import type { AllCategories, CategoriesList } from "../../models/categories";
import type { CategoryWidgetParams } from "../../models/widgets";
import { setCategoriesList, setCategoryCustomNameToIdMap } from "./categories";
import { categoryActions as actions, categoryStates } from "./constants";

const { IDLE, IN_PROGRESS, SUCCESS, FAILED } = fetchStatus;

export interface CategoryState {
  categoryData: AllCategories;
  categoryState: ValueOf<typeof categoryStates>;
  /**
   * Raised whenever a widget loads, even if its categories are already held. Lowered when a
   * request starts and no other type is waiting.
   */
  shouldFetchCategoryWidgetData: boolean;
  /** Content types that mounted widgets need and that haven't been requested yet. */
  wantedTypes: readonly CategoryContentTypes[];
  /** Parameters of the widget that most recently requested data. */
  widgetParams: CategoryWidgetParams;
  /** Status of the latest request, no matter which content type it fetches. */
  fetchStatus: FetchStatus;
  error: { errorCode: number; errorMessage: RequestFailure["errorMessage"] | null };
  cacheRestoreState: CacheRestoreState;
}

const initial: CategoryState = {
  categoryData: {},
  categoryState: categoryStates.INITIAL,
  shouldFetchCategoryWidgetData: false,
  wantedTypes: [],
  widgetParams: {},
  fetchStatus: IDLE,
  error: { errorCode: 0, errorMessage: null },
  cacheRestoreState: cacheRestoreState.NOT_RESTORED,
};

/**
 * Fills the gaps after a failed first request, so that readers find empty lists and not missing
 * ones.
 */
const noCategories: CategoriesList = { categoryList: {}, categoryOrder: [], categoryCustomNameToIdMap: {} };

/** Widgets without a content type show products. */
export const contentTypeOf = ({ content_type: type }: CategoryWidgetParams): CategoryContentTypes =>
  Number(type) === categoryContentTypes.POST ? categoryContentTypes.POST : categoryContentTypes.PRODUCT;

/** Whether the categories of this type are loaded or being fetched. */
export const isHeld = (categories: AllCategories, type: CategoryContentTypes) =>
  categories[type]?.fetchStatus === SUCCESS || categories[type]?.fetchStatus === IN_PROGRESS;

/**
 * Queues the widget's content type at most once: it is removed first and then appended if it still
 * has to be fetched. Only the top-level status goes back to `IDLE`. The entries keep theirs, so a
 * request that is already running is still awaited and its response is accepted.
 */
function want(state: CategoryState, widgetParams: CategoryWidgetParams): CategoryState {
  const type = contentTypeOf(widgetParams);
  const others = state.wantedTypes.filter((other) => other !== type);
  return {
    ...state,
    categoryState: categoryStates.INITIAL,
    fetchStatus: IDLE,
    shouldFetchCategoryWidgetData: true,
    wantedTypes: isHeld(state.categoryData, type) ? others : [...others, type],
    widgetParams,
  };
}

/**
 * Writes the same status to the top level and to the entry of `type`, and leaves the entries of
 * other types alone.
 */
const withEntry = (
  state: CategoryState,
  type: CategoryContentTypes,
  status: FetchStatus,
  data: Partial<CategoriesList>,
): CategoryState => ({
  ...state,
  fetchStatus: status,
  categoryData: { ...state.categoryData, [type]: { data, fetchStatus: status } },
});

/** Sets the status of a request. Categories that have already loaded are kept until the response replaces them. */
const withStatus = (
  state: CategoryState,
  type: CategoryContentTypes,
  status: FetchStatus,
  missing: Partial<CategoriesList> = {},
) => withEntry(state, type, status, { ...missing, ...state.categoryData[type]?.data });

/** Marks all categories as stale. */
const outdate = ({ categoryData }: CategoryState): CategoryState => ({
  ...initial,
  categoryData: Object.fromEntries(
    Object.entries(categoryData).map(([type, entry]) => [type, { ...entry, fetchStatus: IDLE }]),
  ),
});

export function reducer(state: CategoryState = initial, action: Action): CategoryState {
  // Clearing the cache resets this status, so that responses to earlier requests are ignored.
  const isAwaited = (type: CategoryContentTypes) => state.categoryData[type]?.fetchStatus === IN_PROGRESS;
  switch (action.type) {
    case widgetNotifications.CATEGORY_LOADED:
      return want(state, action.payload.widgetParams);
    case actions.CATEGORIES_FETCH_REQUEST: {
      const { contentType } = action.data;
      const wantedTypes = state.wantedTypes.filter((other) => other !== contentType);
      // Stays true while another type waits. Example: with products and posts queued, the request
      // for products leaves posts and the flag stays true; the request for posts empties the queue
      // and clears it.
      const shouldFetchCategoryWidgetData = wantedTypes.length > 0;
      const categoryState = categoryStates.FETCH_CATEGORIES;
      const begun = { ...state, wantedTypes, shouldFetchCategoryWidgetData, categoryState };
      return withStatus(begun, contentType, IN_PROGRESS);
    }
    case actions.CATEGORIES_FETCH_SUCCESS: {
      const { data } = action;
      // Without this check, a response that arrives after the cache was cleared would bring the
      // old categories back.
      if (!isAwaited(data.contentType)) return state;
      const categoryCustomNameToIdMap = setCategoryCustomNameToIdMap(data);
      const categories = { ...setCategoriesList(data), categoryCustomNameToIdMap };
      return withEntry(state, data.contentType, SUCCESS, categories);
    }
    // If categories had loaded before, they survive the failure and only their status changes to
    // `FAILED`.
    case actions.CATEGORIES_FETCH_FAILURE:
      return isAwaited(action.data.contentType)
        ? withStatus(state, action.data.contentType, FAILED, noCategories)
        : state;
    case notifications.CLEAR_CACHE:
      // A refresh keeps the categories but sets their status to `IDLE`. `isHeld` then no longer
      // counts them, so the next widget that loads queues their type again. Without a refresh,
      // everything is dropped.
      return action.isRefresh ? outdate(state) : initial;
    default:
      return state;
  }
}
