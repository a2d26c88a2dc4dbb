/*
 * Loads the tags for posts and keeps them in the `tagData` slice. On a newsfeed screen with an
 * idle status, the reactor names `doFetchTagsList` as the next action; its start message moves the
 * status on, which stops the reactor from asking again. The answer is then stored by the reducer,
 * and clearing the cache returns the status to idle, so the next newsfeed screen loads the tags
 * anew.
 */
import { segmentQuery } from "@/catalog";
import { type Failed, run } from "@/core/app-state";
import { getCustomerConfig } from "@/core/config";
import { type FetchStatus, fetchStatus, navigatorScreens, notifications } from "@/core/constants";
import { type Action, type Bare, type Bundle, createSelector } from "@/core/store";
import type { Tags } from "../models";
import { API_URLS, tagActions as actions, setTags, type TagsAnswer, tagContentType } from "../tags";

interface TagState {
  tagsList: Tags;
  currentContentType: null;
  fetchStatus: FetchStatus;
  /**
   * Holds the whole `{ error }` object from the failure message, so the cause itself lies one
   * level deeper.
   */
  error: Failed | null;
}

declare global {
  interface StoreMessages {
    [actions.TAGS_FETCH_REQUEST]: Bare;
    [actions.TAGS_FETCH_SUCCESS]: { data: TagsAnswer };
    [actions.TAGS_FETCH_FAILURE]: { data: Failed };
  }
  interface StoreStates {
    tagData: TagState;
  }
  interface StoreSelectors {
    selectTagsList: Tags;
    selectTagFetchStatus: FetchStatus;
    selectTagError: TagState["error"];
  }
  interface StoreActions {
    doFetchTagsList(routeName: string, segmentId: number | null): Promise<void>;
  }
}

const TagInitialState: TagState = {
  tagsList: { tagIds: [], tags: {} },
  currentContentType: null,
  fetchStatus: fetchStatus.IDLE,
  error: null,
};

function reducer(state: TagState = TagInitialState, action: Action): TagState {
  // If the cache was cleared while the request was pending, the response is stale and is ignored.
  const isAwaited = state.fetchStatus === fetchStatus.IN_PROGRESS;
  switch (action.type) {
    case actions.TAGS_FETCH_REQUEST:
      return { ...state, fetchStatus: fetchStatus.IN_PROGRESS };
    case actions.TAGS_FETCH_SUCCESS:
      return isAwaited
        ? { ...state, fetchStatus: fetchStatus.SUCCESS, tagsList: setTags(action.data) }
        : state;
    // A failed status is not idle, so the reactor does not retry by itself until the cache is
    // cleared.
    case actions.TAGS_FETCH_FAILURE:
      return isAwaited ? { ...state, fetchStatus: fetchStatus.FAILED, error: action.data } : state;
    // Only the status changes: the old tags stay readable until the next successful answer
    // replaces them.
    case notifications.CLEAR_CACHE:
      return { ...state, fetchStatus: fetchStatus.IDLE };
    default:
      return state;
  }
}

/**
 * Typed as `string[]` so that `includes` accepts an arbitrary route name, not just these two
 * constants.
 */
const newsfeedScreens: string[] = [navigatorScreens.NEWSFEED, navigatorScreens.NEWSFEED_CATEGORY];

export const tagData: Bundle = {
  name: "tagData",
  getReducer: () => reducer,
  selectTagsList: (state) => state.tagData.tagsList,
  selectTagFetchStatus: (state) => state.tagData.fetchStatus,
  selectTagError: (state) => state.tagData.error,

  doFetchTagsList: (routeName, segmentId) => (context) => {
    // Spreading `false` adds nothing, so other routes send no `content_type`. For school 7 and
    // segment 7 with segments enabled, a newsfeed screen gives `{ school_id: 7, content_type: 0,
    // segment_id: 7 }`.
    const params = {
      school_id: getCustomerConfig().SCHOOL_ID,
      ...(newsfeedScreens.includes(routeName) && { content_type: tagContentType.POST }),
      ...segmentQuery(segmentId),
    };
    // The key is built from the parameters, so requests that differ in school, content type or
    // segment also differ in their key.
    return run<TagsAnswer>(context, {
      start: { type: actions.TAGS_FETCH_REQUEST },
      key: JSON.stringify(params),
      audience: "everyone",
      request: () => context.httpApi.get(API_URLS.TAG_API, params),
      succeed: (data) => ({ type: actions.TAGS_FETCH_SUCCESS, data }),
      fail: (error) => ({ type: actions.TAGS_FETCH_FAILURE, data: { error } }),
    });
  },

  reactShouldFetchTags: createSelector(
    "selectNavigationCurrentScreen",
    "selectTagFetchStatus",
    "selectUserSegmentId",
    (screen, status, segmentId) =>
      screen &&
      newsfeedScreens.includes(screen) &&
      status === fetchStatus.IDLE &&
      getCustomerConfig().is_newsfeed_migrated
        ? { actionCreator: "doFetchTagsList", args: [screen, segmentId] }
        : undefined,
  ),
};
