/*
 * Fetches and stores the figures shown beside a learner's own result, once the report in the
 * `testResult` state has loaded. Navigation sets the test and marks the attempt as unknown. The
 * loaded report then leads to `SET_RESULT_TYPE` and `CHANGE_SECTION`, in this order, because the
 * reactor starts a request only if `CHANGE_SECTION` was the last step. The reducer turns a
 * matching response into three models: the statistics, the topper's report and the average report.
 */
import { type Failed, run } from "@/core/app-state";
import { type FetchStatus, fetchStatus, notifications, navigatorScreens as screens } from "@/core/constants";
import {
  testResultActions as actions,
  type ComparisonFetchState,
  RESULT_TYPE,
  comparisonFetchState as steps,
  testResultApis,
} from "@/core/quiz";
import { type Action, type Bundle, createSelector } from "@/core/store";
import {
  type ComparisonAnswer,
  setAverageQuizReport,
  setComparisonStats,
  setTopperQuizReport,
} from "./results/comparison";
import { setResultType } from "./results/details";
import type { AverageQuizReport, ComparisonStats, ResultError, TopperQuizReport } from "./results/models";

interface SectionComparison {
  mockTestId: number;
  sectionId: number;
  resultType: number;
  fetchStatus: FetchStatus;
  comparisonFetchState: ComparisonFetchState;
  comparisonStats: ComparisonStats | null;
  error: ResultError | null;
  topperQuizReport: TopperQuizReport | null;
  averageQuizReport: AverageQuizReport | null;
}

/** The requested test, and whether the result of the first or of the latest attempt is requested. */
type Asked = { params: { quiz_id: number; quiz_section_id: number | null; result_type: number } };

declare global {
  interface StoreMessages {
    [actions.SECTION_COMPARISON_REQUEST]: Asked;
    [actions.SECTION_COMPARISON_SUCCESS]: Asked & { response: ComparisonAnswer };
    [actions.SECTION_COMPARISON_FAILURE]: Asked & Failed;
    [actions.CHANGE_SECTION]: { sectionId: number };
  }
  interface StoreStates {
    sectionalComparison: SectionComparison;
  }
  interface StoreSelectors {
    selectSectionalComparisonRaw: SectionComparison;
    selectComparisonSectionId: number;
    selectSectionalComparisonFetchStatus: FetchStatus;
    selectComparisonStats: ComparisonStats | null;
    selectComparisonFetchState: ComparisonFetchState;
    selectSectionalComparisonError: ResultError | null;
    selectTopperQuizReport: TopperQuizReport | null;
    selectAverageQuizReport: AverageQuizReport | null;
  }
  interface StoreActions {
    doFetchSectionalComparison(quizId: number, sectionId: number | null, resultType: number): Promise<void>;
    doSetComparisonSection(sectionId: number): void;
  }
}

/**
 * The ids of 0 and the invalid type each keep the reactor from sending a request before a report
 * has loaded.
 */
const initial: SectionComparison = {
  mockTestId: 0,
  sectionId: 0,
  resultType: RESULT_TYPE.INVALID,
  fetchStatus: fetchStatus.IDLE,
  comparisonFetchState: steps.IDLE,
  comparisonStats: null,
  error: null,
  topperQuizReport: null,
  averageQuizReport: null,
};

/** Whether a response is about the shown test and attempt (first or latest). Other responses are ignored. */
const isShown = ({ mockTestId, resultType }: SectionComparison, { params }: Asked) =>
  params.quiz_id === mockTestId && params.result_type === resultType;

function reducer(state: SectionComparison = initial, action: Action): SectionComparison {
  switch (action.type) {
    // Moving on from the step `CHANGE_SECTION` keeps the reactor from starting the same request
    // again. The previous statistics stay in the state until new ones arrive.
    case actions.SECTION_COMPARISON_REQUEST:
      return {
        ...state,
        fetchStatus: fetchStatus.IN_PROGRESS,
        comparisonFetchState: steps.SEC_COMPARISON_FETCH,
        error: null,
      };
    case actions.SECTION_COMPARISON_SUCCESS:
      // The learner may have opened another test or attempt in the meantime, and its state must
      // not be filled with older data.
      if (!isShown(state, action)) return state;
      return {
        ...state,
        fetchStatus: fetchStatus.SUCCESS,
        comparisonStats: setComparisonStats(action.response),
        topperQuizReport: setTopperQuizReport(action.response),
        averageQuizReport: setAverageQuizReport(action.response),
      };
    // The step stays at `SEC_COMPARISON_FETCH` and the status is no longer idle, so a failed
    // request isn't repeated by itself. The next `CHANGE_SECTION` makes a new one possible.
    case actions.SECTION_COMPARISON_FAILURE:
      if (!isShown(state, action)) return state;
      return { ...state, fetchStatus: fetchStatus.FAILED, error: action.error };
    // Takes the type from the attempt in the loaded report, so that the comparison is about the
    // attempt that the report shows. No request starts yet, as the step isn't `CHANGE_SECTION`.
    case actions.SET_RESULT_TYPE:
      return {
        ...state,
        resultType: setResultType(action.response.user_quiz),
        comparisonFetchState: steps.SET_RESULT_TYPE,
      };
    // Sets the status to idle even if statistics are present. The reactor then checks whether they
    // already belong to the new section, so an idle status doesn't mean that there is no data.
    case actions.CHANGE_SECTION:
      return {
        ...state,
        fetchStatus: fetchStatus.IDLE,
        comparisonFetchState: steps.CHANGE_SECTION,
        sectionId: action.sectionId,
      };
    // The section id and the step survive a navigation, but the invalid type blocks the reactor
    // until the next report has loaded. `|| 0` turns a missing or malformed id, which `Number`
    // converts to NaN, into 0, which means no test.
    case notifications.NAVIGATION_CHANGED:
      return {
        ...state,
        comparisonStats: null,
        fetchStatus: fetchStatus.IDLE,
        error: null,
        mockTestId: Number(action.params.mockTestId ?? action.params.id) || 0,
        resultType: RESULT_TYPE.INVALID,
      };
    default:
      return state;
  }
}

/** Compares the learner's result with those of the topper and the whole class. */
export const sectionalComparisonBundle: Bundle = {
  name: "sectionalComparison",
  getReducer: () => reducer,
  learnerState: "all",
  selectSectionalComparisonRaw: (state) => state.sectionalComparison,
  selectComparisonSectionId: (state) => state.sectionalComparison.sectionId,
  selectSectionalComparisonFetchStatus: (state) => state.sectionalComparison.fetchStatus,
  selectComparisonStats: (state) => state.sectionalComparison.comparisonStats,
  selectComparisonFetchState: (state) => state.sectionalComparison.comparisonFetchState,
  selectSectionalComparisonError: (state) => state.sectionalComparison.error,
  selectTopperQuizReport: (state) => state.sectionalComparison.topperQuizReport,
  selectAverageQuizReport: (state) => state.sectionalComparison.averageQuizReport,
  doFetchSectionalComparison: (quizId, sectionId, resultType) => (context) => {
    // The same object goes to the server and into the messages. `isShown` later compares its
    // `quiz_id` and `result_type` with the state.
    const params = { quiz_id: quizId, quiz_section_id: sectionId, result_type: resultType };
    return run<ComparisonAnswer>(context, {
      start: { type: actions.SECTION_COMPARISON_REQUEST, params },
      key: [quizId, sectionId, resultType],
      request: () => context.httpApi.get(testResultApis.COMPARISON_STAT_API, params),
      succeed: (response) => ({ type: actions.SECTION_COMPARISON_SUCCESS, response, params }),
      fail: (error) => ({ type: actions.SECTION_COMPARISON_FAILURE, error, params }),
    });
  },
  // Sends no request itself. The reactor below decides whether the stored statistics already fit
  // the section.
  doSetComparisonSection:
    (sectionId) =>
    ({ dispatch }) =>
      void dispatch({ type: actions.CHANGE_SECTION, sectionId }),
  reactShouldFetchSectionalComparison: createSelector(
    "selectSectionalComparisonRaw",
    "selectNavigationCurrentScreen",
    (state, screen) => {
      const { mockTestId, resultType, sectionId, comparisonStats } = state;
      // A test, a section and a known attempt are all required. Both ids use 0 for "none", so a
      // truthiness check is enough.
      const isReady = resultType !== RESULT_TYPE.INVALID && mockTestId && sectionId;
      // Both conditions are needed: after a navigation, the status is idle too, but the new report
      // hasn't chosen a section yet.
      const isDue =
        state.fetchStatus === fetchStatus.IDLE && state.comparisonFetchState === steps.CHANGE_SECTION;
      if (!isReady || !isDue || screen !== screens.TEST_RESULT) return undefined;
      // With `null` instead of a section id, the response covers the whole test.
      return comparisonStats?.sectionId === sectionId
        ? undefined
        : { actionCreator: "doFetchSectionalComparison", args: [mockTestId, null, resultType] };
    },
  ),
};
