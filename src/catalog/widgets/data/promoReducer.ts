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
  /** Of the last request of either kind. */
  fetchStatus: FetchStatus;
  promoBundleState: ValueOf<typeof promoBundleStates>;
  shouldFetchPromo: boolean;
  cacheRestoreState: CacheRestoreState;
  /** Of the widget that asked last. */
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

/** Sets the status of a request. The posts stay until its answer replaces them. */
const withStatus = (posts: PromoPosts, keys: string[], status: FetchStatus): PromoPosts => ({
  ...posts,
  ...Object.fromEntries(keys.map((key) => [key, { data: posts[key]?.data ?? [], fetchStatus: status }])),
});

/** All of them are to be fetched anew, like what has failed. */
const outdate = ({ promoPosts }: PromoState): PromoState => ({
  ...initial,
  promoPosts: withStatus(promoPosts, Object.keys(promoPosts), FAILED),
});

/** What is missing or has failed is to be fetched; what another widget has brought serves this one as well. */
function want(state: PromoState, widgetParams: PromoWidgetParams): PromoState {
  const missing = promoKeys(widgetParams).filter((key) => {
    const status = state.promoPosts[key]?.fetchStatus;
    return status === undefined || status === FAILED;
  });
  if (!missing.length) return { ...state, widgetParams };
  const promoPosts = withStatus(state.promoPosts, missing, IDLE);
  return { ...state, shouldFetchPromo: true, widgetParams, promoPosts };
}

/** Without any kind of post nobody is asked for posts, so no widget may go on waiting. */
function afterPostTypes(state: PromoState, status: FetchStatus, postTypes: NewsfeedPostType[]): PromoState {
  const left = postTypes.length ? [] : waitingPromos(state.promoPosts);
  // A school that has no kinds of post any more has no banners either.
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
  // What was asked for before everything was to be fetched anew counts no longer.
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
