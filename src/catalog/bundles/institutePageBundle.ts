/*
 * Loads the data for the page about the school anew at each visit. Every navigation resets the
 * state to idle; if the new screen is the institute page, the reactor sees the idle status and
 * starts the request. The start message moves the status on, which keeps the reactor from firing
 * twice. After a failure the status stays FAILED, so another attempt needs a navigation first.
 */
import { type RequestFailure, run } from "@/core/app-state";
import { getCustomerConfig } from "@/core/config";
import { type FetchStatus, fetchStatus, navigatorScreens, notifications, urls } from "@/core/constants";
import { type Action, type Bare, type Bundle, createSelector } from "@/core/store";
import { type InstituteAnswer, type InstitutePageInfo, setinstitutePage } from "../institute/institutePage";

interface InstitutePageState {
  institutePageInfo: InstitutePageInfo;
  fetchStatus: FetchStatus;
  error?: RequestFailure;
}

declare global {
  interface StoreStates {
    /**
     * This key is capitalized, unlike those of the other bundles, and has to match the member that
     * the selectors below read.
     */
    InstitutePageData: InstitutePageState;
  }
  interface StoreSelectors {
    selectInstitutePageInfo: InstitutePageInfo;
    selectInstituteFetchStatus: FetchStatus;
  }
  interface StoreActions {
    doFetchInstituteInfo(schoolId: number | string): Promise<void>;
  }
  interface StoreMessages {
    [instituteAction.INSTITUTE_DETAIL_FETCH_REQUEST]: Bare;
    [instituteAction.INSTITUTE_DETAIL_FETCH_SUCCESS]: { data: { response: InstituteAnswer } };
    [instituteAction.INSTITUTE_DETAIL_FETCH_FAILURE]: { data: RequestFailure };
  }
}

export const instituteAction = Object.freeze({
  INSTITUTE_DETAIL_FETCH_REQUEST: "@institute/instituteDetailFetchRequest",
  INSTITUTE_DETAIL_FETCH_SUCCESS: "@institute/instituteDetailFetchSuccess",
  INSTITUTE_DETAIL_FETCH_FAILURE: "@institute/instituteDetailFetchFailure",
} as const);
/**
 * Short names for the action types. SUCCESS is a message here, not to be confused with
 * `fetchStatus.SUCCESS`, which the reducer also uses.
 */
const {
  INSTITUTE_DETAIL_FETCH_REQUEST: REQUEST,
  INSTITUTE_DETAIL_FETCH_SUCCESS: SUCCESS,
  INSTITUTE_DETAIL_FETCH_FAILURE: FAILURE,
} = instituteAction;

export const API_URLS = Object.freeze({
  INSTITUTE_API: `${urls.API_BASE_URL}/learner/v9/institute_page`,
});

const InstitutePageInitialState: InstitutePageState = {
  institutePageInfo: {},
  fetchStatus: fetchStatus.IDLE,
};

function reducer(state: InstitutePageState = InstitutePageInitialState, action: Action): InstitutePageState {
  // Responses that arrive after the learner has left the page are ignored.
  const isAwaited = state.fetchStatus === fetchStatus.IN_PROGRESS;
  switch (action.type) {
    case REQUEST:
      // Must precede SUCCESS or FAILURE, since the reducer accepts those only while the status is
      // IN_PROGRESS.
      return { ...state, fetchStatus: fetchStatus.IN_PROGRESS };
    case SUCCESS:
      return isAwaited
        ? { ...state, fetchStatus: fetchStatus.SUCCESS, institutePageInfo: setinstitutePage(action.data) }
        : state;
    case FAILURE:
      return isAwaited ? { ...state, fetchStatus: fetchStatus.FAILED, error: action.data } : state;
    // Removes the data after each navigation, so that it is fetched again at each visit to the page.
    case notifications.NAVIGATION_CHANGED:
      // Returns the shared initial object, so a navigation that finds the state already reset
      // doesn't change its reference.
      return InstitutePageInitialState;
    default:
      return state;
  }
}

/** Data of the page about the school. */
export const InstitutePageData: Bundle = {
  name: "InstitutePageData",
  getReducer: () => reducer,
  selectInstitutePageInfo: (state) => state.InstitutePageData.institutePageInfo,
  selectInstituteFetchStatus: (state) => state.InstitutePageData.fetchStatus,
  doFetchInstituteInfo: (schoolId) => (context) =>
    run<InstituteAnswer>(context, {
      start: { type: REQUEST },
      key: schoolId,
      audience: "everyone",
      request: () => context.httpApi.get(`${API_URLS.INSTITUTE_API}/${schoolId}`),
      // The answer is wrapped once more because setinstitutePage receives the whole `data` and
      // expects the answer in its `response` member.
      succeed: (response) => ({ type: SUCCESS, data: { response } }),
      fail: (data) => {
        console.log("institutepage error ", data);
        return { type: FAILURE, data };
      },
    }),
  reactShouldFetchInstitute: createSelector(
    "selectInstituteFetchStatus",
    "selectNavigationCurrentScreen",
    (status, screen) => {
      // The school id becomes the last part of the request path, so nothing is fetched while the
      // configuration has none.
      const { SCHOOL_ID } = getCustomerConfig();
      return status === fetchStatus.IDLE && screen === navigatorScreens.INSTITUTE_PAGE && SCHOOL_ID
        ? { actionCreator: "doFetchInstituteInfo", args: [SCHOOL_ID] }
        : undefined;
    },
  ),
};
