/*
 * Adds the segment state to the store: the declarations give the types, and the bundle supplies
 * the reducer, the selectors and the action creators. The selectors only read `state.segmentData`,
 * which the reducer owns. The creators written out here each dispatch one message and request
 * nothing themselves, while the requests come from the spread `segmentRequests`. Loading starts
 * through `reactShouldFetchSegments`, which names `doFetchSegments` while the status is idle and a
 * listed screen and state are current.
 */
import type { RequestFailure } from "@/core/app-state";
import { type FetchStatus, fetchStatus, notifications, navigatorScreens as screens } from "@/core/constants";
import { type Bare, type Bundle, createSelector, type Sent } from "@/core/store";
import { segmentActions as actions, segmentStates } from "@/courses";
import type { SegmentList, SegmentsData } from "../models/segments";
import type { SegmentsAnswer } from "../segments/records";
import { reducer } from "../segments/reducer";
import { segmentRequests } from "../segments/requests";

/**
 * The imports make this a module, so `declare global` is needed for these members to merge into
 * the shared store interfaces.
 */
declare global {
  interface StoreStates {
    segmentData: SegmentsData;
  }
  interface StoreSelectors {
    selectSegmentList: SegmentList;
    selectSegmentOrder: number[];
    selectSegmentFetchStatus: FetchStatus;
    selectSegmentError: RequestFailure;
    selectSegmentState: SegmentsData["segmentState"];
    selectCurrentSegment: number | null;
    /**
     * Stays a string even without a chosen segment, because the selector turns a missing path into
     * "". The slug is passed on as undefined instead.
     */
    selectCurrentSegmentPath: string;
    selectCurrentSegmentSlug: string | undefined;
    /** The next request for products uses this segment instead of the learner's own segment. */
    selectDetailsPageSegmentId: number | null;
    selectVisitorSegmentId: number | null;
  }
  interface StoreActions {
    doFetchSegments(): Promise<void>;
    /** A visitor's choice is stored immediately. A learner's choice is stored when the server has accepted it. */
    doSetSegment(segmentId: number, segmentPath: string, isUserLoggedIn: boolean): Sent;
    doRemoveSelectedSegment(segmentId: number): Promise<void>;
    doRemoveLocalSegment(): void;
    doSetCurrentSegment(id: number): void;
    doSetDetailsPageSegmentId(id: number | null): void;
    doSetDetailsPageSegmentPath(path: string): void;
  }
  interface StoreMessages {
    [actions.SEGMENT_API_REQUEST]: Bare;
    [actions.SEGMENT_API_SUCCESS]: { data: SegmentsAnswer };
    [actions.SEGMENT_API_FAILURE]: { data: RequestFailure };
    [actions.SET_SEGMENT_REQUEST]: Bare;
    /**
     * The payload is under `state` here, not under `data` as in the other messages that carry one.
     */
    [actions.SET_SEGMENT_SUCCESS]: { state: SegmentsData["segmentState"] };
    [actions.SET_SEGMENT_FAILURE]: { data: RequestFailure };
    [actions.REMOVE_SEGMENT_REQUEST]: Bare;
    [actions.REMOVE_SEGMENT_SUCCESS]: Bare;
    [actions.REMOVE_SEGMENT_FAILURE]: { data: RequestFailure };
    [actions.SET_CURRENT_SEGMENT]: { data: number };
    /**
     * Dispatched by `doSetDetailsPageSegmentId`, with null when no segment is set for the details
     * page.
     */
    [actions.FETCH_SEGMENT_PRODUCTS]: { data: number | null };
    [actions.SET_SEGMENT_DETAILS_PATH]: { data: string };
  }
}

/**
 * The element type includes null so that `includes` accepts a current screen of null. Null is not
 * in the list, so nothing is fetched then.
 */
const listScreens: (string | null)[] = [screens.SEGMENT, screens.SEGMENT_BOARD];
const listStates: number[] = [segmentStates.FETCH_SEGMENTS, segmentStates.FETCH_SEGMENT_BY_SLUG];

/** The school's segments, such as exams or regions, and the segment that the learner has chosen. */
export const segmentBundle: Bundle = {
  name: "segmentData",
  getReducer: () => reducer,
  // These members are reset when the learner changes. The selected segment is kept, because visitors can use
  // it as well.
  learnerState: { members: ["fetchStatus", "error"], stored: [] },
  selectSegmentList: (state) => state.segmentData.segmentList,
  selectSegmentOrder: (state) => state.segmentData.segmentOrder,
  selectSegmentFetchStatus: (state) => state.segmentData.fetchStatus,
  selectSegmentError: (state) => state.segmentData.error,
  selectSegmentState: (state) => state.segmentData.segmentState,
  selectCurrentSegment: (state) => state.segmentData.currentSegment,
  selectCurrentSegmentPath: (state) => state.segmentData.currentSegmentPath ?? "",
  selectCurrentSegmentSlug: (state) => state.segmentData.currentSegmentSlug,
  selectDetailsPageSegmentId: (state) => state.segmentData.detailsPageSegmentId,
  // Turns undefined into null, so callers have a single value to test for a missing visitor
  // segment.
  selectVisitorSegmentId: (state) => state.segmentData.visitorSegmentId ?? null,
  ...segmentRequests,
  // Dispatches a message from the shared `notifications`, not one of the segment actions. `void`
  // drops the result of `dispatch`, as the declared return type asks.
  doRemoveLocalSegment:
    () =>
    ({ dispatch }) =>
      void dispatch({ type: notifications.REMOVE_LOCAL_SEGMENT }),
  doSetCurrentSegment:
    (data) =>
    ({ dispatch }) =>
      void dispatch({ type: actions.SET_CURRENT_SEGMENT, data }),
  doSetDetailsPageSegmentId:
    (data) =>
    ({ dispatch }) =>
      void dispatch({ type: actions.FETCH_SEGMENT_PRODUCTS, data }),
  doSetDetailsPageSegmentPath:
    (data) =>
    ({ dispatch }) =>
      void dispatch({ type: actions.SET_SEGMENT_DETAILS_PATH, data }),
  reactShouldFetchSegments: createSelector(
    "selectSegmentFetchStatus",
    "selectNavigationCurrentScreen",
    "selectSegmentState",
    (status, screen, state) =>
      status === fetchStatus.IDLE && listScreens.includes(screen) && listStates.includes(state)
        ? { actionCreator: "doFetchSegments" }
        : undefined,
  ),
};
