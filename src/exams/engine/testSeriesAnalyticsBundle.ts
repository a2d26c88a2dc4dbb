/*
 * Fetches the test analytics of one course and keeps them in the store. The fetch action
 * dispatches a request, then a success or a failure, and the reducer sets the fetch status to
 * match. On success the server's stats are renamed and split into a lookup by test id and an
 * ordered list of ids. The state has one slot for all courses, so a success for another course
 * replaces what was there.
 */
import { type Failed, run } from "@/core/app-state";
import { type FetchStatus, fetchStatus } from "@/core/constants";
import { testSeriesAnalyticsAction as actions, testResultApis } from "@/core/quiz";
import type { Action, Bare, Bundle } from "@/core/store";
import type { ResultError } from "./results/models";

/**
 * The optional numbers stay undefined if the server leaves them out, so a missing score can be
 * told from a score of 0.
 */
interface AnalyticDetails {
  totalscore?: number;
  myScore?: number;
  myTime?: number;
  mockTestId: number;
  mockTestTitle?: string;
  topperScore?: number;
  topperTime?: number;
}

interface SeriesDetails {
  analyticStatsDetails: Record<number, AnalyticDetails>;
  /**
   * Keeps the server's order. The keys of the record can't do this, because JavaScript lists
   * integer keys in ascending order.
   */
  analyticStatsIds: number[];
}

interface AnalyticsData {
  /** Empty until the analytics have been fetched. */
  analyticDetails: Partial<SeriesDetails>;
  fetchStatus: FetchStatus;
  error: ResultError | { errorCode: number; errorMessage: null };
}

interface SeriesAnswer {
  stats: {
    quiz_id: number;
    title?: string;
    marks?: number;
    my_score?: number;
    my_time?: number;
    topper_score?: number;
    topper_time?: number;
  }[];
}

declare global {
  interface StoreMessages {
    [actions.TEST_SERIES_ANALYTICS_API_REQUEST]: Bare;
    [actions.TEST_SERIES_ANALYTICS_API_SUCCESS]: { response: SeriesAnswer };
    [actions.TEST_SERIES_ANALYTICS_API_FAILURE]: Failed;
  }
  interface StoreStates {
    testSeriesAnalyticsBundle: AnalyticsData;
  }
  interface StoreSelectors {
    selectTestSeriesAnalyticsData: Partial<SeriesDetails>;
    selectTestSeriesAnalyticsFetchStatus: FetchStatus;
  }
  interface StoreActions {
    doFetchTestSeriesAnalytics(courseId: number): Promise<void>;
  }
}

const initial: AnalyticsData = {
  analyticDetails: {},
  fetchStatus: fetchStatus.IDLE,
  error: { errorCode: 0, errorMessage: null },
};

/**
 * If the stats hold quiz 12 and then quiz 7, the ids are [12, 7]. A quiz that is sent twice
 * appears twice in the ids, while its later entry wins in the details. An empty list gives an
 * empty record and no ids.
 */
const setAnalyticsData = ({ stats }: SeriesAnswer): SeriesDetails => ({
  analyticStatsDetails: Object.fromEntries(
    stats.map((sent) => [
      sent.quiz_id,
      {
        totalscore: sent.marks,
        myScore: sent.my_score,
        myTime: sent.my_time,
        mockTestId: sent.quiz_id,
        mockTestTitle: sent.title,
        topperScore: sent.topper_score,
        topperTime: sent.topper_time,
      },
    ]),
  ),
  analyticStatsIds: stats.map(({ quiz_id }) => quiz_id),
});

function reducer(state: AnalyticsData = initial, action: Action): AnalyticsData {
  switch (action.type) {
    case actions.TEST_SERIES_ANALYTICS_API_REQUEST:
      // Earlier details stay available while a new request runs, and also if it fails.
      return { ...state, fetchStatus: fetchStatus.IN_PROGRESS };
    case actions.TEST_SERIES_ANALYTICS_API_SUCCESS:
      return {
        ...state,
        analyticDetails: setAnalyticsData(action.response),
        fetchStatus: fetchStatus.SUCCESS,
      };
    case actions.TEST_SERIES_ANALYTICS_API_FAILURE:
      // Later requests and successes leave this error in place, so it describes the current state
      // only while the status is FAILED.
      return { ...state, fetchStatus: fetchStatus.FAILED, error: action.error };
    default:
      return state;
  }
}

/** Compares the learner with the topper in each test of a series. */
export const testSeriesAnalyticsBundle: Bundle = {
  name: "testSeriesAnalyticsBundle",
  getReducer: () => reducer,
  learnerState: "all",
  selectTestSeriesAnalyticsData: (state) => state.testSeriesAnalyticsBundle.analyticDetails,
  selectTestSeriesAnalyticsFetchStatus: (state) => state.testSeriesAnalyticsBundle.fetchStatus,
  doFetchTestSeriesAnalytics: (courseId) => (context) =>
    run<SeriesAnswer>(context, {
      start: { type: actions.TEST_SERIES_ANALYTICS_API_REQUEST },
      key: courseId,
      request: () => context.httpApi.get(testResultApis.TEST_SERIES_ANALYTICS_API, { course_id: courseId }),
      succeed: (response) => ({ type: actions.TEST_SERIES_ANALYTICS_API_SUCCESS, response }),
      fail: (error) => ({ type: actions.TEST_SERIES_ANALYTICS_API_FAILURE, error }),
    }),
};
