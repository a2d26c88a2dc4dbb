/*
 * Fetches the categories of one content type at a time and keeps them for widgets and for the
 * category screens. The reactor picks the type, first from those that widgets are waiting for and
 * then from the current page, and skips it if the state already holds it. The fetch tags each of
 * its messages with that type, so the reducer can file the answer in the right place. User segment
 * and content type together determine what is requested.
 */
import { run } from "@/core/app-state";
import { getCustomerConfig } from "@/core/config";
import {
  type FetchStatus,
  fetchStatus,
  navigatorScreens,
  newsfeedPaths,
  type widgetNotifications,
} from "@/core/constants";
import type { CategoryContentTypes } from "@/core/enums";
import { type Bundle, createSelector } from "@/core/store";
import type { AllCategories } from "../models/categories";
import type { CategoryWidgetParams } from "../models/widgets";
import { segmentQuery } from "../products/segmentQuery";
import type { CategoriesAnswer } from "../widgets/data/categories";
import { type CategoryState, contentTypeOf, isHeld, reducer } from "../widgets/data/categoryReducer";
import { categoryActions as actions, categoryStates, type WidgetDemand } from "../widgets/data/constants";

declare global {
  interface StoreStates {
    categoryBundle: CategoryState;
  }
  interface StoreSelectors {
    selectShouldFetchCategoryWidgetData: boolean;
    selectCategoryWidgetDataParams: CategoryWidgetParams;
    selectAllCategories: AllCategories;
    selectCategoryState: CategoryState["categoryState"];
    selectCategoryFetchStatus: FetchStatus;
    selectCategoryError: CategoryState["error"];
  }
  interface StoreActions {
    doFetchAllCategoryList(segmentId: number | null, contentType: CategoryContentTypes): Promise<void>;
  }
  interface StoreMessages {
    [actions.CATEGORIES_FETCH_REQUEST]: { data: { contentType: CategoryContentTypes } };
    [actions.CATEGORIES_FETCH_SUCCESS]: { data: CategoriesAnswer & { contentType: CategoryContentTypes } };
    /**
     * Has no error details, only the content type whose request failed.
     */
    [actions.CATEGORIES_FETCH_FAILURE]: { data: { contentType: CategoryContentTypes } };
    [widgetNotifications.CATEGORY_LOADED]: WidgetDemand<CategoryWidgetParams>;
  }
}

const doFetchAllCategoryList: Bundle["doFetchAllCategoryList"] = (segmentId, contentType) => (context) => {
  // content_type comes after the spread, so nothing that segmentQuery returns can replace the
  // requested type.
  const params = {
    school_id: getCustomerConfig().SCHOOL_ID,
    responseType: "widget",
    ...segmentQuery(segmentId),
    content_type: contentType,
  };
  // The segment is the key, and the content type is passed separately as the place. A change of
  // segment therefore changes the key but not the place.
  return run<CategoriesAnswer>(context, {
    start: { type: actions.CATEGORIES_FETCH_REQUEST, data: { contentType } },
    key: segmentId,
    place: contentType,
    audience: "everyone",
    request: () => context.httpApi.get(newsfeedPaths.CATEGORIES_API, params),
    // contentType is written after the response, so the requested type wins if the answer has a
    // member of the same name.
    succeed: (response) => ({
      type: actions.CATEGORIES_FETCH_SUCCESS,
      data: { ...response, contentType },
    }),
    fail: () => ({ type: actions.CATEGORIES_FETCH_FAILURE, data: { contentType } }),
  });
};

/**
 * Typed as unknown[] so that `includes` accepts whatever value the current screen has, without a
 * cast.
 */
const screensOfCategories: unknown[] = [navigatorScreens.VIEW_ALL_CATEGORIES, navigatorScreens.CATEGORIES];

/** Categories of products and posts. */
export const categoryBundle: Bundle = {
  name: "categoryBundle",
  getReducer: () => reducer,
  selectShouldFetchCategoryWidgetData: (state) => state.categoryBundle.shouldFetchCategoryWidgetData,
  selectCategoryWidgetDataParams: (state) => state.categoryBundle.widgetParams,
  selectAllCategories: (state) => state.categoryBundle.categoryData,
  selectCategoryState: (state) => state.categoryBundle.categoryState,
  selectCategoryFetchStatus: (state) => state.categoryBundle.fetchStatus,
  selectCategoryError: (state) => state.categoryBundle.error,
  doFetchAllCategoryList,

  /** Fetches the categories that a widget has requested, or else those that the current page shows. */
  reactShouldFetchCategoriesList: createSelector(
    (state: StoreStates) => state.categoryBundle,
    "selectUserSegmentId",
    "selectNavigationCurrentScreen",
    ({ categoryData, categoryState, fetchStatus: status, wantedTypes, widgetParams }, segmentId, screen) => {
      // Concerns only the fallback for the page. A type that a widget waits for is considered even
      // while another request is under way.
      const isAtRest = status === fetchStatus.IDLE || categoryState === categoryStates.INITIAL;
      const ofPage =
        isAtRest && screensOfCategories.includes(screen) ? contentTypeOf(widgetParams) : undefined;
      // Only the first waiting type is taken in each run. With wantedTypes [a, b] on a category
      // screen, the result is `a`; the type of the page gets its turn only when the list is empty.
      // Because of `??` and the comparison with undefined below, a type with the value 0 would
      // still count.
      const type = wantedTypes[0] ?? ofPage;
      return type === undefined || isHeld(categoryData, type)
        ? undefined
        : { actionCreator: "doFetchAllCategoryList", args: [segmentId, type] };
    },
  ),
};
