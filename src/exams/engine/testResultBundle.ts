/*
 * Loads the report of a test attempt and, if the report allows it, the percentile, and lets the
 * learner apply for a revaluation. Navigation or a change of attempt empties the state and sets it
 * to idle, and the reactors respond to this by dispatching the fetches. Requests for the report
 * and the percentile carry the test and the result type, so that `ifShown` can drop answers that
 * no longer fit. After a successful fetch, `doFetchTestResult` passes the attempt and a section on
 * to the other result bundles.
 */
import { type Failed, run } from "@/core/app-state";
import { type FetchStatus, fetchStatus, notifications, navigatorScreens as screens } from "@/core/constants";
import {
  testResultActions as actions,
  LESSON_PLAYER_QUIZ_STATE,
  RESULT_TYPE,
  TEST_APIS,
  TEST_REPORT_STATE,
  testActions,
  testResultApis,
} from "@/core/quiz";
import { type Action, type Bare, type Bundle, type Changes, changeBy, createSelector } from "@/core/store";
import type { NavigationChange } from "@/navigation";
import { type PercentileAnswer, setPercentileData } from "./results/comparison";
import { setQuizReportResultType, setRevaluationStatus, setTestResultDetails } from "./results/details";
import type {
  PercentileData,
  QuizReport,
  ResultError,
  TestConfig,
  TestResult,
  TestResultDetails,
} from "./results/models";

/** The requested test, and whether the result of the first or of the latest attempt is requested. */
type Asked = { mockTestId: number; resultType: number };

/**
 * Merges the types of this bundle into the store's global interfaces. This adds nothing at
 * runtime, so a new message, selector or action needs both an entry here and an implementation
 * below.
 */
declare global {
  interface StoreMessages {
    [actions.TEST_RESULT_API_REQUEST]: Asked;
    [actions.TEST_RESULT_API_SUCCESS]: Asked & { response: QuizReport };
    [actions.TEST_RESULT_API_FAILURE]: Asked & Failed;
    [actions.PERCENTILE_REQUEST]: Asked;
    [actions.PERCENTILE_SUCCESS]: Asked & { response: PercentileAnswer };
    [actions.PERCENTILE_FAILURE]: Asked & Failed;
    [actions.REVALUATION_API_REQUEST]: Bare;
    [actions.REVALUATION_API_SUCCESS]: Bare;
    [actions.REVALUATION_API_FAILURE]: Failed;
    [actions.SET_RESULT_INFO]: { params: { mockTestId: number; resultType?: number } };
    [actions.CHANGE_RESULT_TYPE]: { resultType: number };
    /**
     * Dispatched when a report has loaded, so that the leaderboard and the comparison show the same attempt as the
     * report.
     */
    [actions.SET_RESULT_TYPE]: { response: QuizReport };
  }
  interface StoreStates {
    testResult: TestResult;
  }
  interface StoreSelectors {
    selectTestResultRaw: TestResult;
    selectTestResultFetchStatus: FetchStatus;
    selectTestResultId: number;
    selectTestResultLessonId: number | undefined;
    selectTestResultType: number;
    selectTestResultDetails: TestResultDetails | null;
    selectTestResultError: ResultError | null;
    selectCurrentResultSectionId: number;
    selectPercentileData: PercentileData | null;
    selectPercentileFetchStatus: FetchStatus;
    selectPercentileError: ResultError | null;
    selectisAppliedForRevaluation: boolean;
    selectCurrentTestReportState: number;
    selectIsPercentileEnabled: boolean;
    /** Id of the course of the test whose result is shown, or 0 if this course is unknown. */
    selectCurrentTestCourseId: number;
    selectIsCourseCertificateEnabled: boolean;
  }
  interface StoreActions {
    /** Shows a test's result in the lesson player. Other screens read the test's id from their route. */
    doSetQuizIdInResultBundle(testId: number, attemptCount?: number): void;
    /**
     * Takes a number of attempts, which the reducer maps to a result type with
     * `setQuizReportResultType`. For example, a count of 5 becomes type 2.
     */
    doChangeResultType(attemptCount: number): void;
    doFetchTestResult(quizId: number, resultType: number, sectionId?: number): Promise<void>;
    doFetchResultPercentile(quizId: number, resultType: number): Promise<void>;
    doApplyForRevaluation(): Promise<void>;
  }
}

const { IDLE, IN_PROGRESS, SUCCESS, FAILED } = fetchStatus;

/**
 * Spread into the state whenever another report is to be shown. The reactor waits for exactly this
 * combination of an idle status and missing details, so resetting the state is what triggers the
 * next fetch. The percentile is reset along with it, because it belongs to the same attempt.
 */
const noReport = {
  testResultDetails: null,
  fetchStatus: IDLE,
  error: null,
  percentile: { data: null, error: null, fetchStatus: IDLE },
} satisfies Partial<TestResult>;

/**
 * The id 0 means that no test is chosen. The reactors then send nothing until a navigation or
 * `SET_RESULT_INFO` names a test.
 */
const initial: TestResult = {
  ...noReport,
  mockTestId: 0,
  resultType: RESULT_TYPE.LATEST,
  currentResultSectionId: 0,
  isAppliedForRevaluation: false,
  currentTestReportState: TEST_REPORT_STATE.TEST_RESULT,
};

/** Navigation resets the report. The route parameters tell which report is shown next. */
const moveOn = ({ params = {} }: NavigationChange): Partial<TestResult> => ({
  ...noReport,
  currentLessonId: Number(params.lessonId) || 0,
  mockTestId: Number(params.mockTestId ?? params.id) || 0,
  currentResultSectionId: Number(params.sectionId) || 0,
  resultType: setQuizReportResultType(params.resultType || params.retakeCount),
});

type Change<Told> = (state: TestResult, told: Told) => Partial<TestResult>;

/** Applies a response only if it is about the shown test and attempt (first or latest). */
const ifShown =
  <Told extends Asked>(change: Change<Told>): Change<Told> =>
  (state, told) =>
    told.mockTestId === state.mockTestId && told.resultType === state.resultType ? change(state, told) : {};

/**
 * Each entry returns just the fields that change. `reducer` merges them only at the top level, so
 * an entry that touches `percentile` has to build the whole nested object.
 */
const changes: Changes<TestResult, Partial<TestResult>> = {
  // Leaving the idle status stops the reactor from starting the same fetch again.
  [actions.TEST_RESULT_API_REQUEST]: () => ({ fetchStatus: IN_PROGRESS, error: null }),
  [actions.TEST_RESULT_API_SUCCESS]: ifShown((_, { response }) => ({
    fetchStatus: SUCCESS,
    testResultDetails: setTestResultDetails(response),
    isAppliedForRevaluation: setRevaluationStatus(response),
  })),
  [actions.TEST_RESULT_API_FAILURE]: ifShown((_, { error }) => ({ fetchStatus: FAILED, error })),
  // Changes only the nested status and error. The report's own `fetchStatus` is unaffected, and
  // earlier percentile data stays until the response arrives.
  [actions.PERCENTILE_REQUEST]: ({ percentile }) => ({
    percentile: { ...percentile, fetchStatus: IN_PROGRESS, error: null },
  }),
  [actions.PERCENTILE_SUCCESS]: ifShown((_, { response }) => ({
    percentile: { data: setPercentileData(response), error: null, fetchStatus: SUCCESS },
  })),
  [actions.PERCENTILE_FAILURE]: ifShown(({ percentile }, { error }) => ({
    percentile: { ...percentile, error, fetchStatus: FAILED },
  })),
  // A revaluation shares `fetchStatus` and `error` with the report, and `currentTestReportState`
  // tells that they now describe the revaluation. The details stay in place, so the reactor
  // doesn't fetch the report again.
  [actions.REVALUATION_API_REQUEST]: () => ({
    error: null,
    fetchStatus: IN_PROGRESS,
    currentTestReportState: TEST_REPORT_STATE.REVALUATION,
  }),
  [actions.REVALUATION_API_SUCCESS]: () => ({ fetchStatus: SUCCESS, isAppliedForRevaluation: true }),
  [actions.REVALUATION_API_FAILURE]: (_, { error }) => ({ fetchStatus: FAILED, error }),
  // Replaces the test and the result type, but keeps the lesson and section ids that the last
  // navigation has set.
  [actions.SET_RESULT_INFO]: (_, { params }) => ({
    ...noReport,
    mockTestId: params.mockTestId,
    resultType: setQuizReportResultType(params.resultType),
  }),
  // The test id stays. As the details are gone and the status is idle, the reactor fetches the
  // same test again with the new type.
  [actions.CHANGE_RESULT_TYPE]: (_, { resultType }) => ({
    ...noReport,
    resultType: setQuizReportResultType(resultType),
  }),
  // Also resets the report if the same test is opened again, so each visit fetches it anew.
  [notifications.NAVIGATION_CHANGED]: (_, action) => moveOn(action),
};

function reducer(state: TestResult = initial, action: Action): TestResult {
  // For an outdated response, `ifShown` gives an empty object, so merging it changes no values.
  const change = changeBy(changes, state, action);
  return change ? { ...state, ...change } : state;
}

/**
 * Leaves out `result_type` if the type is invalid, as spreading `false` adds no fields. Test 42
 * with type 1 gives `{ quiz_id: 42, result_type: 1 }`, and with an invalid type just `{ quiz_id:
 * 42 }`.
 */
const toQuery = (quizId: number, resultType: number) => ({
  quiz_id: quizId,
  ...(resultType !== RESULT_TYPE.INVALID && { result_type: resultType }),
});

/**
 * Gives an empty object while no report is loaded, so that the selectors below can fall back to
 * `false` or 0 without checking for null.
 */
const config = (details: TestResultDetails | null): Partial<TestConfig> => details?.testConfig ?? {};

/**
 * The report of an attempt. The report is displayed by the school's web page. The app itself only needs some of the
 * data, for example to find the certificate of the test's course.
 */
export const testResultBundle: Bundle = {
  name: "testResult",
  getReducer: () => reducer,
  learnerState: "all",
  selectTestResultRaw: (state) => state.testResult,
  selectTestResultFetchStatus: (state) => state.testResult.fetchStatus,
  selectTestResultId: (state) => state.testResult.mockTestId,
  selectTestResultLessonId: (state) => state.testResult.currentLessonId,
  selectTestResultType: (state) => state.testResult.resultType,
  selectTestResultDetails: (state) => state.testResult.testResultDetails,
  selectTestResultError: (state) => state.testResult.error,
  selectCurrentResultSectionId: (state) => state.testResult.currentResultSectionId,
  selectPercentileData: (state) => state.testResult.percentile.data,
  selectPercentileFetchStatus: (state) => state.testResult.percentile.fetchStatus,
  selectPercentileError: (state) => state.testResult.percentile.error,
  selectisAppliedForRevaluation: (state) => state.testResult.isAppliedForRevaluation,
  selectCurrentTestReportState: (state) => state.testResult.currentTestReportState,
  selectIsPercentileEnabled: createSelector("selectTestResultDetails", (details) =>
    Boolean(config(details).isPercentileEnabled),
  ),
  selectIsCourseCertificateEnabled: createSelector(
    "selectTestResultDetails",
    (details) => config(details).courseCertificateEnabled ?? false,
  ),
  selectCurrentTestCourseId: createSelector(
    "selectTestResultDetails",
    (details) => config(details).courseId ?? 0,
  ),

  doSetQuizIdInResultBundle:
    (mockTestId, resultType) =>
    ({ dispatch }) => {
      // Comes before the change of the player's state. Otherwise, the player would switch to the
      // result while this state still names the previous test.
      dispatch({ type: actions.SET_RESULT_INFO, params: { mockTestId, resultType } });
      const quizAction = LESSON_PLAYER_QUIZ_STATE.VIEW_RESULT;
      dispatch({ type: testActions.SET_QUIZ_ACTION_IN_LESSON_PLAYER, quizAction });
    },
  doChangeResultType:
    (resultType) =>
    ({ dispatch }) =>
      void dispatch({ type: actions.CHANGE_RESULT_TYPE, resultType }),
  doFetchTestResult: (mockTestId, resultType, sectionId) => async (context) => {
    const asked = { mockTestId, resultType };
    // Keeps the response for the steps after `run`. It stays undefined if the request fails, and
    // then the other bundles aren't told anything.
    let report: QuizReport | undefined;
    await run<QuizReport>(context, {
      start: { type: actions.TEST_RESULT_API_REQUEST, ...asked },
      key: [mockTestId, resultType],
      request: () => context.httpApi.get(testResultApis.QUIZ_REPORT_API, toQuery(mockTestId, resultType)),
      succeed: (response) => {
        report = response;
        return { type: actions.TEST_RESULT_API_SUCCESS, response, ...asked };
      },
      fail: (error) => ({ type: actions.TEST_RESULT_API_FAILURE, error, ...asked }),
    });
    // The learner may have opened another test while the report was loading. Its comparison and
    // leaderboard must not receive the attempt and section of this one.
    if (!report || context.getState().testResult.mockTestId !== mockTestId) return;
    // Must come before `CHANGE_SECTION`. The comparison bundle remembers the last step, and it
    // fetches only if that step is the change of section.
    context.dispatch({ type: actions.SET_RESULT_TYPE, response: report });
    // A test without sections stops here, so no section is chosen and the comparison isn't
    // fetched.
    const ids = (report.quiz_sections ?? []).map(({ id }) => id);
    if (ids.length === 0) return;
    // A section id from the route may be 0 or belong to another test. With the sections 5 and 6,
    // the id 6 is kept, while 0 or 9 leads to 5.
    const chosen = sectionId && ids.includes(sectionId) ? sectionId : ids[0];
    context.dispatch({ type: actions.CHANGE_SECTION, sectionId: chosen });
  },
  doFetchResultPercentile: (mockTestId, resultType) => (context) => {
    // The same values go into the query and into each message, so that `ifShown` can match the
    // answer with the shown attempt.
    const asked = { mockTestId, resultType };
    return run<PercentileAnswer>(context, {
      start: { type: actions.PERCENTILE_REQUEST, ...asked },
      key: [mockTestId, resultType],
      request: () => context.httpApi.get(testResultApis.PERCENTILE_API, toQuery(mockTestId, resultType)),
      succeed: (response) => ({ type: actions.PERCENTILE_SUCCESS, response, ...asked }),
      fail: (error) => ({ type: actions.PERCENTILE_FAILURE, error, ...asked }),
    });
  },
  doApplyForRevaluation: () => async (context) => {
    const { mockTestId, testResultDetails } = context.getState().testResult;
    const userQuizId = config(testResultDetails).userQuizId;
    // The id of the attempt comes from the loaded report. Without a report, or with the id 0,
    // there is nothing to apply for and no request is sent.
    if (!userQuizId) return;
    const body = { apply_reval: true, quiz_id: mockTestId };
    await run(context, {
      start: { type: actions.REVALUATION_API_REQUEST },
      // The attempt is addressed by the URL, and the test by `quiz_id` in the body.
      request: () => context.httpApi.patch(`${TEST_APIS.USER_QUIZ_API}/${userQuizId}`, body),
      succeed: () => ({ type: actions.REVALUATION_API_SUCCESS }),
      fail: (error) => ({ type: actions.REVALUATION_API_FAILURE, error }),
    });
  },

  reactShouldFetchTestResultRaw: createSelector(
    "selectTestResultRaw",
    "selectNavigationCurrentScreen",
    "selectCurrentLessonPlayerQuizState",
    ({ mockTestId, resultType, testResultDetails, currentResultSectionId, ...state }, screen, quizState) => {
      // The lesson player is also used for other things than results, so there the quiz state must
      // ask for the result as well. The screen for test results needs no such check.
      const isInLesson =
        screen === screens.LESSON_PLAYER && quizState === LESSON_PLAYER_QUIZ_STATE.VIEW_RESULT;
      // A failed request leaves the status at `FAILED`, so it isn't repeated until something
      // resets the report, such as a navigation. The details are checked too, so that a loaded
      // report isn't fetched twice.
      const isDue = mockTestId && state.fetchStatus === IDLE && !testResultDetails;
      return isDue && (screen === screens.TEST_RESULT || isInLesson)
        ? { actionCreator: "doFetchTestResult", args: [mockTestId, resultType, currentResultSectionId] }
        : undefined;
    },
  ),
  reactShouldFetchResultPercentile: createSelector(
    "selectTestResultRaw",
    "selectNavigationCurrentScreen",
    "selectIsPercentileEnabled",
    ({ mockTestId, resultType, percentile }, screen, isEnabled) =>
      isEnabled && mockTestId && screen === screens.TEST_RESULT && percentile.fetchStatus === IDLE
        ? { actionCreator: "doFetchResultPercentile", args: [mockTestId, resultType] }
        : undefined,
  ),
};
