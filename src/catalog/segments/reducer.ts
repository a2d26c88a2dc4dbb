/*
 * Keeps the state of the segments: the list from the server, the current segment with its path,
 * the visitor's choice and the segment of the details page. Navigation and sign-in go to two
 * helpers, because several sources compete there for the same fields; the reducer handles the
 * other actions itself. Loading, saving and removing share one fetchStatus and one error, so the
 * latest of them overwrites what an earlier one reported.
 */
import { authActions, type SignInResponse } from "@/auth";
import { fetchStatus, notifications, navigatorScreens as screens } from "@/core/constants";
import type { Action } from "@/core/store";
import { segmentActions as actions, segmentStates } from "@/courses";
import type { SegmentsData } from "../models/segments";
import { setSegmentOrder, setSegmentsList } from "./records";

const { IDLE, IN_PROGRESS, SUCCESS, FAILED } = fetchStatus;

const initial: SegmentsData = {
  segmentList: {},
  segmentOrder: [],
  fetchStatus: IDLE,
  error: { errorCode: 0, errorMessage: "" },
  segmentState: segmentStates.INITIAL,
  currentSegment: null,
  currentSegmentPath: "",
  currentSegmentSlug: "",
  detailsPageSegmentId: null,
};

/** Each visit to these screens fetches the list of segments. */
const statesOfScreens: Partial<Record<string, SegmentsData["segmentState"]>> = {
  [screens.SEGMENT]: segmentStates.FETCH_SEGMENTS,
  [screens.SEGMENT_BOARD]: segmentStates.FETCH_SEGMENT_BY_SLUG,
};

/** Converts an id to a number, because the ids in links are texts. Returns null if there is no valid id. */
const idIn = (value: unknown): number | null => Number(value) || null;

/** The link of an invitation can contain the segment for which the learner signs up. */
function invitedTo(state: SegmentsData, params: Record<string, unknown>): SegmentsData {
  // A segmentId in the link beats the segment in the state, but params.segment counts only if the
  // state has none. If currentSegment is 5, a segmentId of "12" gives 12, while a segment of "12"
  // leaves 5.
  const segment = idIn(params.segmentId) ?? (state.currentSegment || idIn(params.segment));
  const path = params.segmentPath || state.currentSegmentPath || params.path;
  return {
    ...state,
    currentSegment: segment,
    visitorSegmentId: segment,
    currentSegmentPath: path ? String(path) : null,
  };
}

function afterNavigation(
  state: SegmentsData,
  { currentScreen, params }: Action<typeof notifications.NAVIGATION_CHANGED>,
): SegmentsData {
  // The sign-in screen always reads the link. The sign-up screen does so only while no segment is
  // set, so an earlier choice isn't replaced there.
  const isInvited =
    currentScreen === screens.SIGNIN || (currentScreen === screens.SIGN_UP_AUTH && !state.currentSegment);
  if (isInvited) return invitedTo(state, params);
  // The slug is overwritten even if the new screen has no customSegmentSlug, and is then
  // undefined. Screens without an entry in statesOfScreens keep the previous segmentState.
  return {
    ...state,
    fetchStatus: IDLE,
    currentSegmentSlug: params.customSegmentSlug,
    segmentState: statesOfScreens[currentScreen] ?? state.segmentState,
  };
}

/**
 * The segment in the response wins over the visitor's choice, and 0 means that there is neither.
 * If the response has none and the visitor chose 12, both ids become 12.
 */
const afterSignIn = (state: SegmentsData, { segment, segment_path }: SignInResponse): SegmentsData => ({
  ...state,
  visitorSegmentId: segment || state.visitorSegmentId || 0,
  currentSegmentPath: segment_path || state.currentSegmentPath || null,
  currentSegment: segment || state.visitorSegmentId || 0,
});

export function reducer(state: SegmentsData = initial, action: Action): SegmentsData {
  switch (action.type) {
    case actions.SEGMENT_API_REQUEST:
    case actions.SET_SEGMENT_REQUEST:
    case actions.REMOVE_SEGMENT_REQUEST:
      return { ...state, fetchStatus: IN_PROGRESS };
    case actions.SEGMENT_API_FAILURE:
    case actions.SET_SEGMENT_FAILURE:
    case actions.REMOVE_SEGMENT_FAILURE:
      return { ...state, fetchStatus: FAILED, error: action.data };
    case actions.SEGMENT_API_SUCCESS:
      // The new list and order replace the old ones as a whole, so segments that are missing from
      // the answer disappear.
      return {
        ...state,
        fetchStatus: SUCCESS,
        segmentState: segmentStates.FETCH_SEGMENTS,
        segmentList: setSegmentsList(action.data),
        segmentOrder: setSegmentOrder(action.data),
      };
    case actions.SET_SEGMENT_SUCCESS:
      return { ...state, fetchStatus: SUCCESS, segmentState: action.state };
    case actions.REMOVE_SEGMENT_SUCCESS:
      return { ...state, fetchStatus: SUCCESS, segmentState: segmentStates.REMOVE_SEGMENT };
    case actions.SET_CURRENT_SEGMENT:
      return { ...state, currentSegment: action.data };
    case actions.FETCH_SEGMENT_PRODUCTS:
      // Returning the same object for an unchanged id lets comparisons by reference see that
      // nothing has changed.
      return state.detailsPageSegmentId === action.data
        ? state
        : { ...state, detailsPageSegmentId: action.data };
    case actions.SET_SEGMENT_DETAILS_PATH:
      return { ...state, currentSegmentPath: action.data };
    case authActions.SET_VISITOR_SEGMENT:
      return { ...state, visitorSegmentId: action.data };
    case notifications.NAVIGATION_CHANGED:
      return afterNavigation(state, action);
    case notifications.USER_SIGNEDIN:
      return afterSignIn(state, action.params.data);
    case notifications.USER_SIGNEDOUT:
      return state.currentSegmentSlug ? { ...state, detailsPageSegmentId: state.currentSegment } : state;
    // The learner may open another school next, which has other segments.
    case notifications.REMOVE_LOCAL_SEGMENT:
      return initial;
    default:
      return state;
  }
}
