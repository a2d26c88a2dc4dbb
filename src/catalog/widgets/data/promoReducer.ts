import {
  type CacheRestoreState,
  cacheRestoreState,
  type FetchStatus,
  fetchStatus,
  notifications,
  type ValueOf,
  widgetNotifications,
} from "@/core/constants";
import type { Action } from "@/core/store";
import type { NewsfeedPostType } from "../../models/posts";
import type { PromoPosts, PromoWidgetParams } from "../../models/widgets";
import { promoBundleActions as actions, promoBundleStates } from "./constants";
import { setNewsfeedPostTypes } from "./posts";
import { promoKeys, setNewsfeedPromoPosts, waitingPromos } from "./promos";

const { IDLE, IN_PROGRESS, SUCCESS, FAILED } = fetchStatus;
const { FETCH_POST_TYPES, FETCH_PROMOS_POSTS } = promoBundleStates;

export interface PromoState {
  promoPosts: PromoPosts;
  postTypes: NewsfeedPostType[];
  /** Status of the latest request, whether for posts or for post types. */
  fetchStatus: FetchStatus;
  promoBundleState: ValueOf<typeof promoBundleStates>;
  shouldFetchPromo: boolean;
  cacheRestoreState: CacheRestoreState;
  /** Parameters of the widget that most recently requested data. */
  widgetParams: PromoWidgetParams;
  error?: string;
}

const initial: PromoState = {
  promoPosts: {},
  postTypes: [],
  fetchStatus: IDLE,
  promoBundleState: promoBundleStates.INITIAL,
  shouldFetchPromo: false,
  cacheRestoreState: cacheRestoreState.NOT_RESTORED,
  widgetParams: {},
};

/** Sets the status of a request. Posts that have already loaded are kept until the response replaces them. */
const withStatus = (posts: PromoPosts, keys: string[], status: FetchStatus): PromoPosts => ({
  ...posts,
  ...Object.fromEntries(keys.map((key) => [key, { data: posts[key]?.data ?? [], fetchStatus: status }])),
});

/** Marks all posts as failed, so that they are fetched again. */
const outdate = ({ promoPosts }: PromoState): PromoState => ({
  ...initial,
  promoPosts: withStatus(promoPosts, Object.keys(promoPosts), FAILED),
});

/** Only requests posts that are missing or have failed to load. Widgets share the loaded posts. */
function want(state: PromoState, widgetParams: PromoWidgetParams): PromoState {
  const missing = promoKeys(widgetParams).filter((key) => {
    const status = state.promoPosts[key]?.fetchStatus;
    return status === undefined || status === FAILED;
  });
  if (!missing.length) return { ...state, widgetParams };
  const promoPosts = withStatus(state.promoPosts, missing, IDLE);
  return { ...state, shouldFetchPromo: true, widgetParams, promoPosts };
}

/**
 * Without post types, no posts are requested. The widgets that wait for posts then get the status of the
 * request for post types, so that they don't load forever.
 */
function afterPostTypes(state: PromoState, status: FetchStatus, postTypes: NewsfeedPostType[]): PromoState {
  const left = postTypes.length ? [] : waitingPromos(state.promoPosts);
  // A school without post types has no banners, so old banners are removed.
  const none = Object.fromEntries(left.map((key) => [key, { data: [], fetchStatus: status }]));
  const promoPosts =
    status === SUCCESS ? { ...state.promoPosts, ...none } : withStatus(state.promoPosts, left, status);
  return { ...state, fetchStatus: status, postTypes, promoPosts };
}

type OfPosts = Action<
  | typeof actions.PROMOS_POSTS_WIDGET_FETCH_REQUEST
  | typeof actions.PROMOS_POSTS_WIDGET_FETCH_SUCCESS
  | typeof actions.PROMOS_POSTS_WIDGET_FETCH_FAILURE
>;

function reducePosts(state: PromoState, action: OfPosts): PromoState {
  const { postTypeId } = action;
  if (action.type === actions.PROMOS_POSTS_WIDGET_FETCH_REQUEST) {
    const promoPosts = withStatus(state.promoPosts, [postTypeId], IN_PROGRESS);
    return { ...state, fetchStatus: IN_PROGRESS, promoBundleState: FETCH_PROMOS_POSTS, promoPosts };
  }
  if (state.promoPosts[postTypeId]?.fetchStatus !== IN_PROGRESS) return state;
  if (action.type === actions.PROMOS_POSTS_WIDGET_FETCH_SUCCESS)
    return {
      ...state,
      fetchStatus: SUCCESS,
      promoPosts: setNewsfeedPromoPosts(action.data, postTypeId, state, SUCCESS),
    };
  const promoPosts = withStatus(state.promoPosts, [postTypeId], FAILED);
  return { ...state, fetchStatus: FAILED, error: action.data.errorMessage || "", promoPosts };
}

export function reducer(state: PromoState = initial, action: Action): PromoState {
  // Clearing the cache resets this state, so that responses to earlier requests are ignored.
  const isAwaited = state.promoBundleState !== promoBundleStates.INITIAL;
  switch (action.type) {
    case widgetNotifications.PROMO_LOADED:
      return want(state, action.payload.widgetParams);
    case actions.POST_TYPES_WIDGET_FETCH_REQUEST:
      return {
        ...state,
        fetchStatus: IN_PROGRESS,
        promoBundleState: FETCH_POST_TYPES,
        shouldFetchPromo: false,
      };
    case actions.POST_TYPES_WIDGET_FETCH_SUCCESS:
      return isAwaited ? afterPostTypes(state, SUCCESS, setNewsfeedPostTypes(action.data)) : state;
    case actions.POST_TYPES_WIDGET_FETCH_FAILURE:
      return isAwaited ? afterPostTypes(state, FAILED, state.postTypes) : state;
    case actions.PROMOS_POSTS_WIDGET_FETCH_REQUEST:
    case actions.PROMOS_POSTS_WIDGET_FETCH_SUCCESS:
    case actions.PROMOS_POSTS_WIDGET_FETCH_FAILURE:
      return reducePosts(state, action);
    case notifications.CLEAR_CACHE:
      return action.isRefresh ? outdate(state) : initial;
    default:
      return state;
  }
}
