import {
  type CacheRestoreState,
  cacheRestoreState,
  type FetchStatus,
  fetchStatus,
  type ValueOf,
} from "@/core/constants";
import { type Bundle, fetchNothing, stateBundle } from "@/core/store";
import type { NewsfeedPostType } from "../models/posts";
import type { PostTypesWidgetParams } from "../models/widgets";
import { postTypesBundleStates } from "../widgets/data/constants";

interface PostTypesState {
  /** In the order to show. */
  postTypes: NewsfeedPostType[];
  fetchStatus: FetchStatus;
  postTypesBundleState: ValueOf<typeof postTypesBundleStates>;
  shouldFetchPostTypes: boolean;
  cacheRestoreState: CacheRestoreState;
  widgetParams: PostTypesWidgetParams;
  error?: string;
}

declare global {
  interface StoreStates {
    postTypesBundle: PostTypesState;
  }
  interface StoreSelectors {
    selectPostTypes: NewsfeedPostType[];
    selectPostTypesFetchStatus: FetchStatus;
    selectPostTypesState: PostTypesState["postTypesBundleState"];
    selectPostTypesError: string | undefined;
    selectPostTypesWidgetParams: PostTypesWidgetParams;
    selectShouldFetchPostTypes: boolean;
  }
  interface StoreActions {
    doFetchPostTypes(): Promise<void>;
  }
}

const initial: PostTypesState = {
  postTypes: [],
  fetchStatus: fetchStatus.IDLE,
  postTypesBundleState: postTypesBundleStates.INITIAL,
  shouldFetchPostTypes: false,
  cacheRestoreState: cacheRestoreState.NOT_RESTORED,
  widgetParams: {},
};

/** Kinds of posts on the dashboard. */
export const postTypesBundle: Bundle = {
  ...stateBundle("postTypesBundle", initial),
  selectPostTypes: (state) => state.postTypesBundle.postTypes,
  selectPostTypesFetchStatus: (state) => state.postTypesBundle.fetchStatus,
  selectPostTypesState: (state) => state.postTypesBundle.postTypesBundleState,
  selectPostTypesError: (state) => state.postTypesBundle.error,
  selectPostTypesWidgetParams: (state) => state.postTypesBundle.widgetParams,
  selectShouldFetchPostTypes: (state) => state.postTypesBundle.shouldFetchPostTypes,
  doFetchPostTypes: fetchNothing,
};
