/*
 * Keeps the opened lesson in the store. A navigation resets the state and notes the lesson id from
 * the route. While the supplements screen is open with an idle status and no details,
 * `reactShouldFetchSupplements` then asks for `doFetchSupplementsDetails`, whose messages go back
 * through the reducer. Each message carries its lesson id, so that a late response can be told
 * from a wanted one.
 */
import { type Failed, type RequestFailure, run } from "@/core/app-state";
import { type FetchStatus, fetchStatus, navigatorScreens, notifications } from "@/core/constants";
import { supplementsAction as actions, testResultApis } from "@/core/quiz";
import { type Action, type Bundle, type Changes, changeBy, createSelector } from "@/core/store";
import { type SupplementAnswer, type SupplementsDetails, setSupplementsDetails } from "./details";

interface SupplementsInitialState {
  /** Id of the lesson that the learner has opened. */
  supplementLessonId: number;
  fetchStatus: FetchStatus;
  error: RequestFailure | null;
  supplementsDetails: SupplementsDetails | null;
}

/**
 * The id under which the request was made. `ifWanted` depends on it, so the start, success and
 * failure messages must all include it.
 */
type OfLesson = { lessonId: number };

declare global {
  interface StoreMessages {
    [actions.SUPPLEMENTS_API_REQUEST]: OfLesson;
    [actions.SUPPLEMENTS_API_SUCCESS]: OfLesson & { response: SupplementAnswer };
    [actions.SUPPLEMENTS_API_FAILURE]: OfLesson & Failed;
  }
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

/**
 * An id of 0 stands for no opened lesson. The IDLE status is what allows the automatic request, so
 * resetting to this state also permits a new one.
 */
const initial: SupplementsInitialState = {
  supplementLessonId: 0,
  fetchStatus: IDLE,
  error: null,
  supplementsDetails: null,
};

/**
 * Returns only the members that change; the reducer merges them into the state.
 */
type Change<Told> = (state: SupplementsInitialState, told: Told) => Partial<SupplementsInitialState>;

/** Ignores the response to a request if the learner has opened another lesson in the meantime. */
const ifWanted =
  <Told extends OfLesson>(change: Change<Told>): Change<Told> =>
  (state, told) =>
    told.lessonId === state.supplementLessonId ? change(state, told) : {};

/**
 * A request leaves `supplementsDetails` as they are, so during a refetch the old lesson is still
 * in the store and readers must check the status too. The same holds after a failure, which keeps
 * just the code and message of the error.
 */
const changes: Changes<SupplementsInitialState, Partial<SupplementsInitialState>> = {
  [actions.SUPPLEMENTS_API_REQUEST]: ifWanted(() => ({ fetchStatus: IN_PROGRESS, error: null })),
  [actions.SUPPLEMENTS_API_SUCCESS]: ifWanted((_, { response }) => ({
    fetchStatus: SUCCESS,
    supplementsDetails: setSupplementsDetails(response),
    error: null,
  })),
  [actions.SUPPLEMENTS_API_FAILURE]: ifWanted((_, { error: { errorCode, errorMessage } }) => ({
    fetchStatus: FAILED,
    error: { errorCode, errorMessage },
  })),
  // Runs for a navigation to any screen, not only to this one, so leaving the page drops the
  // lesson. The id "5012" becomes 5012, and a missing or non-numeric one becomes 0.
  [notifications.NAVIGATION_CHANGED]: (_, { params }) => ({
    ...initial,
    supplementLessonId: Number(params.supplementLessonId) || 0,
  }),
};

function reducer(state = initial, action: Action): SupplementsInitialState {
  const change = changeBy(changes, state, action);
  // A message without a matching change returns the same state object. An ignored response gives
  // `{}`, which is truthy and yields a copy with the same members.
  return change ? { ...state, ...change } : state;
}

/** Store bundle for the lesson that the learner has opened for help with a test question. */
export const supplementsBundle: Bundle = {
  name: "supplements",
  getReducer: () => reducer,
  // When the learner signs in, the lesson id is kept, but the details are fetched again, because a signed-in learner
  // may have access to more content.
  learnerState: { members: ["fetchStatus", "error", "supplementsDetails"], stored: [] },

  selectSupplementsDetails: (state) => state.supplements.supplementsDetails,
  selectSupplementsFetchStatus: (state) => state.supplements.fetchStatus,
  selectSupplementsError: (state) => state.supplements.error,
  selectSupplementLessonId: (state) => state.supplements.supplementLessonId,

  // Also called directly, for a retry and after enrolling. The id should be that of the opened
  // lesson, because the reducer ignores the messages for a different one.
  doFetchSupplementsDetails: (lessonId) => (context) =>
    run<SupplementAnswer>(context, {
      start: { type: actions.SUPPLEMENTS_API_REQUEST, lessonId },
      key: lessonId,
      request: () => context.httpApi.get(`${testResultApis.SUPPLEMENTS_API}/${lessonId}`),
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
