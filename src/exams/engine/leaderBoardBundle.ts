/*
 * Loads the leaderboards of a test and of a course and keeps both in one slice of the store. A
 * navigation change sets the test id and clears both boards, and the result type arrives later in
 * a message of its own. The two reactors at the end watch the slice and the current screen and
 * name the fetch action that is due. The responses come back to the reducer, which stores them
 * only if they still belong to the shown test. Both boards share the status, the error and the
 * counts, so a request for one also changes what the other's readers see.
 */
import { type Failed, run } from "@/core/app-state";
import { getCustomerConfig } from "@/core/config";
import { type FetchStatus, fetchStatus, notifications, navigatorScreens as screens } from "@/core/constants";
import { testResultActions as actions, leaderBoardType, RESULT_TYPE, testResultApis } from "@/core/quiz";
import { type Action, type Bundle, createSelector } from "@/core/store";
import { setResultType } from "./results/details";
import {
  type ContentLeaderBoardAnswer,
  getLeaderBoardState,
  type LeaderBoardAnswer,
  setContentLeaderBoardDetails,
  setLeaderBoardDetails,
} from "./results/leaderboards";
import type { ContentLeaderBoardDetails, LeaderBoardDetails, Onlooker, ResultError } from "./results/models";

interface LeaderBoard {
  mockTestId: number;
  /**
   * INVALID until the result of the attempt is known. The leaderboard of a test isn't requested
   * before that.
   */
  resultType: number;
  /** Status of the latest request, either for the leaderboard of a test or for that of a course. */
  fetchStatus: FetchStatus;
  leaderBoardDetails: LeaderBoardDetails | null;
  contentLeaderBoardDetails: ContentLeaderBoardDetails | null;
  /**
   * This total and the rank below come from the latest accepted response, whichever of the two
   * boards it was for.
   */
  totalUser: number;
  myRank: number;
  error: ResultError | null;
}

/** The requested test, and whether the result of the first or of the latest attempt is requested. */
type Asked = { params: { quiz_id?: number; result_type?: number } };

/**
 * The keys are the action types, so a `case` in the reducer gives access to exactly the fields
 * listed here. The success messages carry the learner's details because the reducer combines them
 * with the response.
 */
declare global {
  interface StoreMessages {
    [actions.LEADERBOARD_API_REQUEST]: Asked;
    [actions.LEADERBOARD_API_SUCCESS]: Asked & { response: LeaderBoardAnswer; userDetails: Onlooker };
    [actions.LEADERBOARD_API_FAILURE]: Asked & Failed;
    [actions.CONTENT_LEADERBOARD_API_REQUEST]: Asked;
    [actions.CONTENT_LEADERBOARD_API_SUCCESS]: Asked & {
      response: ContentLeaderBoardAnswer;
      userDetails: Onlooker;
      leaderBoardType: number;
    };
    [actions.CONTENT_LEADERBOARD_API_FAILURE]: Asked & Failed;
  }
  interface StoreStates {
    /**
     * The key must equal the `name` of the bundle, since the selectors read the slice as
     * `state.leaderBoard`.
     */
    leaderBoard: LeaderBoard;
  }
  interface StoreSelectors {
    selectLeaderBoardRaw: LeaderBoard;
    selectLeaderBoardFetchStatus: FetchStatus;
    selectLeaderBoardDetails: LeaderBoardDetails | null;
    selectContentLeaderBoardDetails: ContentLeaderBoardDetails | null;
    selectLeaderBoardError: ResultError | null;
    selectLeaderBoardTotalUser: number;
    selectLeaderBoardMyRank: number;
  }
  interface StoreActions {
    doFetchLeaderBoard(quizId: number, resultType: number, learner: Onlooker): Promise<void>;
    doFetchContentLeaderBoard(
      quizId: number,
      courseId: number,
      type: number,
      learner: Onlooker,
    ): Promise<void>;
  }
}

/**
 * With the test id 0 and an invalid result type, the reactor for the test leaderboard stays idle
 * until both are set.
 */
const initial: LeaderBoard = {
  mockTestId: 0,
  resultType: RESULT_TYPE.INVALID,
  fetchStatus: fetchStatus.IDLE,
  leaderBoardDetails: null,
  contentLeaderBoardDetails: null,
  totalUser: 0,
  myRank: 0,
  error: null,
};

/**
 * Also sets the status, so that spreading the result into the state ends the request. Counts
 * missing from the response become 0.
 */
const countsOf = ({ total_user, myrank }: { total_user?: number; myrank?: number }) => ({
  fetchStatus: fetchStatus.SUCCESS,
  totalUser: total_user ?? 0,
  myRank: myrank ?? 0,
});

/** Whether a response is about the shown test and attempt (first or latest). Other responses are ignored. */
const isShown = (state: LeaderBoard, { params }: Asked) =>
  (params.quiz_id ?? 0) === state.mockTestId && (params.result_type ?? state.resultType) === state.resultType;

function reducer(state: LeaderBoard = initial, action: Action): LeaderBoard {
  switch (action.type) {
    case actions.LEADERBOARD_API_REQUEST:
    case actions.CONTENT_LEADERBOARD_API_REQUEST:
      // A board that is already loaded stays in the state during the request. Only the error of
      // the previous request is removed.
      return { ...state, fetchStatus: fetchStatus.IN_PROGRESS, error: null };
    case actions.LEADERBOARD_API_SUCCESS:
      // Returning the same state object leaves the slice unchanged, so an outdated response can't
      // replace the board of the test that is shown now.
      if (!isShown(state, action)) return state;
      return {
        ...state,
        ...countsOf(action.response),
        leaderBoardDetails: setLeaderBoardDetails(action.response, action.userDetails),
      };
    case actions.CONTENT_LEADERBOARD_API_SUCCESS:
      // Requests for a course carry no result type, so isShown compares just the test id. Without
      // a test, `quiz_id` is missing and is read as 0, which matches a `mockTestId` of 0.
      if (!isShown(state, action)) return state;
      return {
        ...state,
        ...countsOf(action.response),
        contentLeaderBoardDetails: setContentLeaderBoardDetails(
          action.response,
          action.userDetails,
          action.leaderBoardType,
        ),
      };
    case actions.LEADERBOARD_API_FAILURE:
    case actions.CONTENT_LEADERBOARD_API_FAILURE:
      // FAILED isn't IDLE, so the reactors don't repeat a failed request by themselves. The next
      // navigation change makes a new attempt possible.
      return isShown(state, action)
        ? { ...state, fetchStatus: fetchStatus.FAILED, error: action.error }
        : state;
    case actions.SET_RESULT_TYPE:
      // This sets the last value that the reactor for the test leaderboard waits for.
      return { ...state, resultType: setResultType(action.response.user_quiz) };
    // Going back to IDLE without boards is what lets the reactors fetch again.
    case notifications.NAVIGATION_CHANGED: {
      // The screens name the test id differently, so the first of the three that is neither null
      // nor undefined is used. An `id` of "15" gives 15, and text that isn't a number gives 0.
      const { mockTestId, id, qid } = action.params;
      return {
        ...state,
        leaderBoardDetails: null,
        contentLeaderBoardDetails: null,
        fetchStatus: fetchStatus.IDLE,
        error: null,
        mockTestId: Number(mockTestId ?? id ?? qid) || 0,
        resultType: RESULT_TYPE.INVALID,
      };
    }
    default:
      return state;
  }
}

/**
 * A function, so that the configuration is read at each request and not once when the module
 * loads.
 */
const schoolId = () => ({ school_id: getCustomerConfig().SCHOOL_ID });

/** Leaderboards of a test and of a course. */
export const leaderBoardBundle: Bundle = {
  name: "leaderBoard",
  getReducer: () => reducer,
  learnerState: "all",
  selectLeaderBoardRaw: (state) => state.leaderBoard,
  selectLeaderBoardFetchStatus: (state) => state.leaderBoard.fetchStatus,
  selectLeaderBoardDetails: (state) => state.leaderBoard.leaderBoardDetails,
  selectContentLeaderBoardDetails: (state) => state.leaderBoard.contentLeaderBoardDetails,
  selectLeaderBoardError: (state) => state.leaderBoard.error,
  selectLeaderBoardTotalUser: (state) => state.leaderBoard.totalUser,
  selectLeaderBoardMyRank: (state) => state.leaderBoard.myRank,
  doFetchLeaderBoard: (quizId, resultType, userDetails) => (context) => {
    // isShown later reads `quiz_id` and `result_type` from these parameters, so they must keep
    // these names.
    const asked = { quiz_id: quizId, result_type: resultType, user_id: userDetails.userId };
    const params = { ...asked, ...schoolId() };
    // The same `params` go to the server and into the start, success and failure messages, which
    // lets the reducer tell which test a response is for.
    return run<LeaderBoardAnswer>(context, {
      start: { type: actions.LEADERBOARD_API_REQUEST, params },
      key: [quizId, resultType],
      request: () => context.httpApi.get(testResultApis.LEADERBOARD_API, params as never),
      succeed: (response) => ({ type: actions.LEADERBOARD_API_SUCCESS, response, userDetails, params }),
      fail: (error) => ({ type: actions.LEADERBOARD_API_FAILURE, error, params }),
    });
  },
  doFetchContentLeaderBoard: (quizId, courseId, type, userDetails) => (context) => {
    // Ids of 0 are left out, because spreading 0 adds no fields: a quizId of 0 and a courseId of 8
    // send only `course_id`.
    const params = {
      leader_board_type: type,
      ...schoolId(),
      ...(quizId && { quiz_id: quizId }),
      ...(courseId && { course_id: courseId }),
    };
    return run<ContentLeaderBoardAnswer>(context, {
      start: { type: actions.CONTENT_LEADERBOARD_API_REQUEST, params },
      key: [quizId, courseId, type],
      request: () => context.httpApi.get(testResultApis.CONTENT_LEADERBOARD_API, params as never),
      // The type has to travel with the message, because the reducer needs it to build the
      // details.
      succeed: (response) => ({
        type: actions.CONTENT_LEADERBOARD_API_SUCCESS,
        response,
        userDetails,
        leaderBoardType: type,
        params,
      }),
      fail: (error) => ({ type: actions.CONTENT_LEADERBOARD_API_FAILURE, error, params }),
    });
  },
  reactShouldFetchLeaderBoard: createSelector(
    "selectLeaderBoardRaw",
    "selectNavigationCurrentScreen",
    "selectSharedUserProfilePhoto",
    "selectSharedUserName",
    "selectSharedUserId",
    ({ mockTestId, resultType, leaderBoardDetails, ...state }, screen, profileImg, name, userId) => {
      // Requiring IDLE prevents a second request while one is running, and also after it has
      // ended.
      const isDue = state.fetchStatus === fetchStatus.IDLE && !leaderBoardDetails;
      // The result is either the name and arguments of the action to run, or undefined if nothing
      // is due.
      return isDue && mockTestId && resultType !== RESULT_TYPE.INVALID && screen === screens.TEST_RESULT
        ? {
            actionCreator: "doFetchLeaderBoard",
            args: [mockTestId, resultType, { profileImg, name, userId }],
          }
        : undefined;
    },
  ),
  reactShouldFetchContentLeaderBoard: createSelector(
    "selectLeaderBoardRaw",
    "selectNavigationCurrentScreen",
    "selectCurrentCourseId",
    "selectCurrentCourseDetails",
    "selectSharedUserProfilePhoto",
    "selectSharedUserName",
    "selectSharedUserId",
    (
      { mockTestId, contentLeaderBoardDetails, ...state },
      screen,
      courseId,
      course,
      profileImg,
      name,
      userId,
    ) => {
      const type = getLeaderBoardState(course?.leaderBoardStatus);
      // The status is shared, so after a request for the test leaderboard this one waits until
      // navigation sets the status to IDLE again.
      const isDue = state.fetchStatus === fetchStatus.IDLE && !contentLeaderBoardDetails;
      // Neither the result type nor the test id is required here. A `mockTestId` of 0 is passed
      // on, and the action then omits it from the request.
      return isDue && courseId && type !== leaderBoardType.DISABLED && screen === screens.COURSE_ANALYTICS
        ? {
            actionCreator: "doFetchContentLeaderBoard",
            args: [mockTestId, courseId, type, { profileImg, name, userId }],
          }
        : undefined;
    },
  ),
};
