/*
 * Holds the details of one lesson in the store and requests them once its screen is open. A
 * navigation change resets the state and takes the lesson id from the route parameters.
 * `reactShouldFetchSupplements` then finds an idle status and no details, and asks for
 * `doFetchSupplementsDetails`. The actions of that request carry the lesson id, and the reducer
 * ignores those whose id differs from the one in the state.
 */
import { type RequestFailure, run } from "@/core/app-state";
import { type FetchStatus, fetchStatus, navigatorScreens, notifications } from "@/core/constants";
import { supplementsAction as actions, testResultApis } from "@/core/quiz";
import { type Action, type Bundle, createSelector } from "@/core/store";
import {
  type SupplementAnswer,
  type SupplementsDetails,
  setSupplementsDetails,
} from "../supplements/details";

interface SupplementsInitialState {
  /** The lesson that the page was opened for. */
  supplementLessonId: number;
  /**
   * The reactor acts on IDLE only, so it doesn't repeat a failed request until the status is IDLE
   * again.
   */
  fetchStatus: FetchStatus;
  error: RequestFailure | null;
  supplementsDetails: SupplementsDetails | null;
}

/**
 * Adds this bundle's state, selectors and action to the global store types, which must be kept in
 * step with the bundle below.
 */
declare global {
  interface StoreStates {
    supplements: SupplementsInitialState;
  }
  interface StoreSelectors {
    selectSupplementsDetails: SupplementsDetails | null;
    selectSupplementsFetchStatus: FetchStatus;
    selectSupplementsError: RequestFailure | null;
    selectSupplementLessonId: number;
  }
  interface StoreActions {
    doFetchSupplementsDetails(lessonId: number): Promise<void>;
  }
}

const { IDLE, IN_PROGRESS, SUCCESS, FAILED } = fetchStatus;

const initial: SupplementsInitialState = {
  supplementLessonId: 0,
  fetchStatus: IDLE,
  error: null,
  supplementsDetails: null,
};

function take(state: SupplementsInitialState, action: Action): SupplementsInitialState {
  switch (action.type) {
    case actions.SUPPLEMENTS_API_REQUEST:
      // Only the error is cleared here. Details that are already in the state stay until a success
      // replaces them.
      return { ...state, fetchStatus: IN_PROGRESS, error: null };
    case actions.SUPPLEMENTS_API_SUCCESS: {
      const supplementsDetails = setSupplementsDetails(action.response);
      return { ...state, fetchStatus: SUCCESS, supplementsDetails, error: null };
    }
    case actions.SUPPLEMENTS_API_FAILURE: {
      // Copies just these two fields, so nothing else that the error carries gets into the store.
      const { errorCode, errorMessage } = action.error;
      return { ...state, fetchStatus: FAILED, error: { errorCode, errorMessage } };
    }
    default:
      return state;
  }
}

function reducer(state = initial, action: Action): SupplementsInitialState {
  // Comes before the id check, which would drop a navigation action that has no matching
  // `lessonId`. A missing or non-numeric parameter gives 0, since `Number(undefined)` is NaN and
  // `NaN || 0` is 0.
  if (action.type === notifications.NAVIGATION_CHANGED)
    return { ...initial, supplementLessonId: Number(action.params?.supplementLessonId) || 0 };
  // What was asked for on an earlier visit must not play on this one.
  return action.lessonId === state.supplementLessonId ? take(state, action) : state;
}

/** The lesson beside a test that is open. */
export const supplementsBundle: Bundle = {
  name: "supplements",
  getReducer: () => reducer,
  // Who signs in meanwhile still wants the same lesson, and may see more of it.
  learnerState: { members: ["fetchStatus", "error", "supplementsDetails"], stored: [] },

  selectSupplementsDetails: (state) => state.supplements.supplementsDetails,
  selectSupplementsFetchStatus: (state) => state.supplements.fetchStatus,
  selectSupplementsError: (state) => state.supplements.error,
  selectSupplementLessonId: (state) => state.supplements.supplementLessonId,

  doFetchSupplementsDetails: (lessonId) => (context) =>
    run<SupplementAnswer>(context, {
      start: { type: actions.SUPPLEMENTS_API_REQUEST, lessonId },
      key: lessonId,
      request: () => context.httpApi.get(`${testResultApis.SUPPLEMENTS_API}/${lessonId}`),
      // Uses the id that was requested, not the one in the state when the response arrives. This
      // lets the reducer recognize a late response.
      succeed: (response) => ({ type: actions.SUPPLEMENTS_API_SUCCESS, response, lessonId }),
      fail: (error) => ({ type: actions.SUPPLEMENTS_API_FAILURE, error, lessonId }),
    }),

  reactShouldFetchSupplements: createSelector(
    "selectSupplementsDetails",
    "selectNavigationCurrentScreen",
    "selectSupplementsFetchStatus",
    "selectSupplementLessonId",
    (details, screen, status, lessonId) =>
      status === IDLE && screen === navigatorScreens.SUPPLEMENTS_PLAYER && !details
        ? { actionCreator: "doFetchSupplementsDetails", args: [lessonId] }
        : undefined,
  ),
};
