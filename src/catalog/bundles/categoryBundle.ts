import type { RequestFailure } from "@/core/app-state";
import {
  type CacheRestoreState,
  cacheRestoreState,
  type FetchStatus,
  fetchStatus,
  type ValueOf,
} from "@/core/constants";
import { type Bundle, fetchNothing, stateBundle } from "@/core/store";
import type { CategoryContentTypes } from "@/ui-mobile/enums";
import type { AllCategories } from "../models/categories";
import type { CategoryWidgetParams } from "../models/widgets";
import { categoryStates } from "../widgets/data/constants";

interface CategoryState {
  categoryData: AllCategories;
  categoryState: ValueOf<typeof categoryStates>;
  shouldFetchCategoryWidgetData: boolean;
  widgetParams: CategoryWidgetParams;
  /** Of the latest request of any kind of category. */
  fetchStatus: FetchStatus;
  error: Pick<RequestFailure, "errorCode"> & { errorMessage: string | null };
  cacheRestoreState: CacheRestoreState;
}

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
}

const initial: CategoryState = {
  categoryData: {},
  categoryState: categoryStates.INITIAL,
  shouldFetchCategoryWidgetData: false,
  widgetParams: {},
  fetchStatus: fetchStatus.IDLE,
  error: { errorCode: 0, errorMessage: null },
  cacheRestoreState: cacheRestoreState.NOT_RESTORED,
};

/** Categories of products and posts. */
export const categoryBundle: Bundle = {
  ...stateBundle("categoryBundle", initial),
  selectShouldFetchCategoryWidgetData: (state) => state.categoryBundle.shouldFetchCategoryWidgetData,
  selectCategoryWidgetDataParams: (state) => state.categoryBundle.widgetParams,
  selectAllCategories: (state) => state.categoryBundle.categoryData,
  selectCategoryState: (state) => state.categoryBundle.categoryState,
  selectCategoryFetchStatus: (state) => state.categoryBundle.fetchStatus,
  selectCategoryError: (state) => state.categoryBundle.error,
  doFetchAllCategoryList: fetchNothing,
};
