/*
 * Keeps the post types that a widget lists, together with the progress of fetching them. A
 * `POST_TYPES_LOADED` message stores the widget's parameters and raises `shouldFetchPostTypes`.
 * `reactShouldFetchPostTypes` turns the raised flag into a call of `doFetchPostTypes`, and the
 * messages for request, success and failure bring the outcome back into the reducer. The request
 * message lowers the flag, so one demand doesn't start a second fetch.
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
import { type Action, type Bare, type Bundle, createSelector } from "@/core/store";
import type { NewsfeedPostType } from "../models/posts";
import type { PostTypesWidgetParams } from "../models/widgets";
import {
  postTypeBundleActions as actions,
  postTypesBundleStates,
  type WidgetDemand,
} from "../widgets/data/constants";
import { fetchPostTypes } from "../widgets/data/fetchPostTypes";
import { type PostTypesAnswer, setNewsfeedPostTypes } from "../widgets/data/posts";

interface PostTypesState {
  /** The post types in the order in which they are shown. */
  postTypes: NewsfeedPostType[];
  fetchStatus: FetchStatus;
  postTypesBundleState: ValueOf<typeof postTypesBundleStates>;
  /**
   * Raised by the widget's message and lowered by the request message. While it is raised, a fetch
   * is only skipped if the list has entries and the status is `SUCCESS`: three known types with
   * `SUCCESS` start nothing, whereas an empty list with `SUCCESS` is fetched again.
   */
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
  interface StoreMessages {
    [actions.POST_TYPES_WIDGET_FETCH_REQUEST]: Bare;
    [actions.POST_TYPES_WIDGET_FETCH_SUCCESS]: { data: PostTypesAnswer };
    [actions.POST_TYPES_WIDGET_FETCH_FAILURE]: { data: RequestFailure };
    [widgetNotifications.POST_TYPES_LOADED]: WidgetDemand<PostTypesWidgetParams>;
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

function reducer(state: PostTypesState = initial, action: Action): PostTypesState {
  // Clearing the cache resets `fetchStatus`, so that the responses to earlier requests are ignored.
  const isAwaited = state.fetchStatus === fetchStatus.IN_PROGRESS;
  switch (action.type) {
    case widgetNotifications.POST_TYPES_LOADED:
      // `fetchStatus` stays as it is, so post types that have already arrived satisfy a second
      // widget without another request.
      return { ...state, shouldFetchPostTypes: true, widgetParams: action.payload.widgetParams };
    case actions.POST_TYPES_WIDGET_FETCH_REQUEST:
      return {
        ...state,
        fetchStatus: fetchStatus.IN_PROGRESS,
        postTypesBundleState: postTypesBundleStates.FETCH_POST_TYPES,
        shouldFetchPostTypes: false,
      };
    case actions.POST_TYPES_WIDGET_FETCH_SUCCESS:
      return isAwaited
        ? { ...state, fetchStatus: fetchStatus.SUCCESS, postTypes: setNewsfeedPostTypes(action.data) }
        : state;
    case actions.POST_TYPES_WIDGET_FETCH_FAILURE:
      // `postTypes` isn't touched, so a failed request leaves the earlier list in place.
      return isAwaited
        ? { ...state, fetchStatus: fetchStatus.FAILED, error: action.data.errorMessage }
        : state;
    case notifications.CLEAR_CACHE:
      // A refresh keeps the list visible but resets the rest, including the flag and the widget's
      // parameters. The next fetch therefore needs another `POST_TYPES_LOADED` message.
      return action.isRefresh ? { ...initial, postTypes: state.postTypes } : initial;
    default:
      return state;
  }
}

/** The types of posts, for the widget that lists them. */
export const postTypesBundle: Bundle = {
  name: "postTypesBundle",
  getReducer: () => reducer,
  selectPostTypes: (state) => state.postTypesBundle.postTypes,
  selectPostTypesFetchStatus: (state) => state.postTypesBundle.fetchStatus,
  selectPostTypesState: (state) => state.postTypesBundle.postTypesBundleState,
  selectPostTypesError: (state) => state.postTypesBundle.error,
  selectPostTypesWidgetParams: (state) => state.postTypesBundle.widgetParams,
  selectShouldFetchPostTypes: (state) => state.postTypesBundle.shouldFetchPostTypes,

  // Passing `actions` makes the shared helper report with this bundle's own messages, which the
  // reducer above handles.
  doFetchPostTypes: () => (context) => fetchPostTypes(context, actions, "postTypesWidgetBundle"),

  reactShouldFetchPostTypes: createSelector(
    "selectShouldFetchPostTypes",
    "selectPostTypes",
    "selectPostTypesFetchStatus",
    (isWanted, postTypes, status) =>
      isWanted && !(postTypes.length && status === fetchStatus.SUCCESS)
        ? { actionCreator: "doFetchPostTypes" }
        : undefined,
  ),
};
