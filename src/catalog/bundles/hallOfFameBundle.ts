/*
 * Fetches the hall of fame posts for a widget and keeps them until they no longer fit. A widget's
 * message sets a flag and its parameters; the reactor then fetches if there are no posts or if
 * they were requested for another post type or segment. The start of a request clears the flag, so
 * a failure isn't repeated until a widget asks again. `heldFor` links the parts: the request
 * writes it, the reducer uses it to decide whether old posts may stay, and the reactor compares it
 * with what is needed now.
 */
import { failWith, type RequestFailure, run } from "@/core/app-state";
import { getCustomerConfig } from "@/core/config";
import {
  type FetchStatus,
  fetchStatus,
  hallOfFameBundleStates,
  newsfeedPaths,
  notifications,
  type ValueOf,
  widgetNotifications,
} from "@/core/constants";
import { type Action, type Bundle, createSelector } from "@/core/store";
import type { NewsfeedPost } from "../models/posts";
import { segmentQuery } from "../products/segmentQuery";
import type { WidgetDemand } from "../widgets/data/constants";
import { type PostsAnswer, setWidgetPosts } from "../widgets/data/posts";

type Step = ValueOf<typeof hallOfFameBundleStates>;

interface WidgetParams {
  /** The post type that the widget shows. */
  postTypeId?: number;
}

interface HallOfFame {
  /** Each post is about a learner. Its title is the learner's name, and its picture is the learner's photo. */
  hallOfFamePosts: NewsfeedPost[];
  /** The post type and the segment for which the posts were requested. */
  heldFor?: string;
  /** Whether the posts are stale. They stay visible until they have been fetched again. */
  isOutdated?: boolean;
  fetchStatus: FetchStatus;
  hallOfFameBundleState: Step;
  /**
   * Set when a widget needs posts and cleared when a request starts. It can be set again during a
   * request, which leads to another one afterwards.
   */
  shouldFetchHallOfFame: boolean;
  /**
   * The parameters of the widget that asked last. During a request they may already differ from
   * those that the request was made with.
   */
  widgetParams: WidgetParams;
  error?: string;
}

declare global {
  interface StoreStates {
    hallOfFameBundle: HallOfFame;
  }
  interface StoreSelectors {
    selectHallOfFamePosts: NewsfeedPost[];
    selectHallOfFameState: Step;
    selectHallOfFameFetchStatus: FetchStatus;
    selectHallOfFameError: string | undefined;
    selectShouldFetchHallOfFame: boolean;
    selectHallOfFameWidgetParams: WidgetParams;
    selectHallOfFamePostId: number | undefined;
  }
  interface StoreActions {
    doFetchAllHallOfFamePosts(postTypeId: number | undefined, segmentId: number | null): Promise<void>;
  }
  interface StoreMessages {
    /**
     * Needed at the start and not with the response, because the reducer decides then whether the
     * visible posts may stay.
     */
    [hallOfFameActions.HALL_OF_FAME_FETCH_REQUEST]: { heldFor: string };
    [hallOfFameActions.HALL_OF_FAME_FETCH_SUCCESS]: { data: PostsAnswer };
    [hallOfFameActions.HALL_OF_FAME_FETCH_FAILURE]: { data: RequestFailure };
    [widgetNotifications.HALL_OF_FAME_LOADED]: WidgetDemand<WidgetParams>;
  }
}

/**
 * `as const` gives each value its literal type, without which the names couldn't serve as computed
 * keys in StoreMessages above.
 */
export const hallOfFameActions = Object.freeze({
  HALL_OF_FAME_FETCH_REQUEST: "@hallOfFameBundle/hallOfFameFetchRequest",
  HALL_OF_FAME_FETCH_SUCCESS: "@hallOfFameBundle/hallOfFameFetchSuccess",
  HALL_OF_FAME_FETCH_FAILURE: "@hallOfFameBundle/hallOfFameFetchFailure",
} as const);

const { IDLE, IN_PROGRESS, SUCCESS, FAILED } = fetchStatus;
const { INITIAL, FETCH_HALL_OF_FAME } = hallOfFameBundleStates;

const HallOfFameInitialState: HallOfFame = {
  hallOfFamePosts: [],
  fetchStatus: IDLE,
  hallOfFameBundleState: INITIAL,
  shouldFetchHallOfFame: false,
  widgetParams: {},
};

/**
 * Outdated posts count as held for nothing. The comparison in the reactor then fails, and they are
 * fetched again although they are still visible.
 */
const selectHeldFor = ({ hallOfFameBundle: { heldFor, isOutdated } }: StoreStates) =>
  isOutdated ? undefined : heldFor;
/**
 * Builds the value of `heldFor`: post type 8 and segment 4 give "8/4", and post type 8 without a
 * segment gives "8/". The slash keeps 1 and 23 apart from 12 and 3.
 */
const placeOf = (postTypeId?: number, segmentId?: number | null) => `${postTypeId ?? ""}/${segmentId ?? ""}`;

/**
 * If a request is pending when a widget needs posts, the widget waits for the response. A second request only follows
 * if the widget shows a post type that the pending request doesn't include.
 */
const want = (state: HallOfFame, widgetParams: WidgetParams): HallOfFame =>
  state.fetchStatus === IN_PROGRESS
    ? {
        ...state,
        widgetParams,
        shouldFetchHallOfFame:
          state.shouldFetchHallOfFame || state.widgetParams.postTypeId !== widgetParams.postTypeId,
      }
    : {
        ...state,
        shouldFetchHallOfFame: true,
        widgetParams,
        fetchStatus: IDLE,
        hallOfFameBundleState: INITIAL,
      };

function reducer(state: HallOfFame = HallOfFameInitialState, action: Action): HallOfFame {
  // Clearing the cache resets `fetchStatus`, so that the responses to earlier requests are ignored.
  const isAwaited = state.fetchStatus === IN_PROGRESS;
  switch (action.type) {
    case widgetNotifications.HALL_OF_FAME_LOADED:
      return want(state, action.payload.widgetParams);
    case hallOfFameActions.HALL_OF_FAME_FETCH_REQUEST:
      // Posts stay visible only if the new request is for the same post type and segment. Going
      // from "8/4" to "2/4" empties the list, so a widget doesn't show posts of the wrong type
      // meanwhile. `isOutdated` is left alone: if a refresh fails, the posts still count as stale
      // and the next demand fetches them again.
      return {
        ...state,
        hallOfFamePosts: action.heldFor === state.heldFor ? state.hallOfFamePosts : [],
        heldFor: action.heldFor,
        fetchStatus: IN_PROGRESS,
        hallOfFameBundleState: FETCH_HALL_OF_FAME,
        shouldFetchHallOfFame: false,
      };
    case hallOfFameActions.HALL_OF_FAME_FETCH_SUCCESS:
      // Only a successful response makes the posts current again, so `isOutdated` is cleared here.
      return isAwaited
        ? { ...state, fetchStatus: SUCCESS, hallOfFamePosts: setWidgetPosts(action.data), isOutdated: false }
        : state;
    case hallOfFameActions.HALL_OF_FAME_FETCH_FAILURE:
      return isAwaited ? { ...state, fetchStatus: FAILED, error: action.data.errorMessage || "" } : state;
    case notifications.CLEAR_CACHE:
      // A refresh keeps the posts and what they are held for, but marks them as stale. In both
      // cases the flag and the widget parameters are reset, so the next request has to wait until
      // a widget announces itself again.
      return action.isRefresh
        ? {
            ...HallOfFameInitialState,
            hallOfFamePosts: state.hallOfFamePosts,
            heldFor: state.heldFor,
            isOutdated: true,
          }
        : HallOfFameInitialState;
    default:
      return state;
  }
}

export const hallOfFameBundle: Bundle = {
  name: "hallOfFameBundle",
  getReducer: () => reducer,
  selectHallOfFamePosts: (state) => state.hallOfFameBundle.hallOfFamePosts,
  selectHallOfFameState: (state) => state.hallOfFameBundle.hallOfFameBundleState,
  selectHallOfFameFetchStatus: (state) => state.hallOfFameBundle.fetchStatus,
  selectHallOfFameError: (state) => state.hallOfFameBundle.error,
  selectShouldFetchHallOfFame: (state) => state.hallOfFameBundle.shouldFetchHallOfFame,
  selectHallOfFameWidgetParams: (state) => state.hallOfFameBundle.widgetParams,
  selectHallOfFamePostId: (state) => state.hallOfFameBundle.widgetParams.postTypeId,

  doFetchAllHallOfFamePosts: (postTypeId, segmentId) => (context) => {
    // These parameters also form the key, so requests for different post types or segments have
    // different keys.
    const params = {
      school_id: getCustomerConfig().SCHOOL_ID,
      post_type_id: postTypeId,
      ...segmentQuery(segmentId),
    };
    return run<PostsAnswer>(context, {
      start: {
        type: hallOfFameActions.HALL_OF_FAME_FETCH_REQUEST,
        heldFor: placeOf(postTypeId, segmentId),
      },
      key: JSON.stringify(params),
      audience: "everyone",
      request: async () => {
        // The check is inside the request so that the start message is sent first and the error
        // takes the normal path to the reducer: the status ends as FAILED, the text can be read
        // with selectHallOfFameError, and no HTTP request is made. A postTypeId of 0 is refused
        // too.
        if (!postTypeId) throw failWith("Post type not available");
        return context.httpApi.get(newsfeedPaths.NEWSFEED_API, params);
      },
      succeed: (data) => ({ type: hallOfFameActions.HALL_OF_FAME_FETCH_SUCCESS, data }),
      fail: (data) => ({ type: hallOfFameActions.HALL_OF_FAME_FETCH_FAILURE, data }),
    });
  },

  reactShouldFetchHallOfFamePost: createSelector(
    "selectUserSegmentId",
    "selectHallOfFameFetchStatus",
    "selectShouldFetchHallOfFame",
    "selectHallOfFameWidgetParams",
    "selectHallOfFamePosts",
    selectHeldFor,
    (segmentId, status, isWanted, { postTypeId }, posts, heldFor) =>
      isWanted && status !== IN_PROGRESS && (!posts.length || heldFor !== placeOf(postTypeId, segmentId))
        ? { actionCreator: "doFetchAllHallOfFamePosts", args: [postTypeId, segmentId] }
        : undefined,
  ),
};
