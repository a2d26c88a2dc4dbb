import { run, send } from "@/core/app-state";
import { type FetchStatus, fetchStatus, OS } from "@/core/constants";
import type { Action, Bundle, Sent } from "@/core/store";
import { encodeServerData } from "@/core/utils";
import { SupportStates } from "@/ui-mobile/enums";
import { API_URLS, supportActions as actions } from "../constants";
import type { Demand, SupportType } from "../models";
import { toSupportTypes } from "../supportTypes";

interface SupportData {
  /** What was asked for last, and how that stands. */
  supportState: SupportStates;
  apiStatus: FetchStatus;
  currentErrorString: string | null;
  currentErrorCode: number;
  supportTypes: SupportType[];
}

declare global {
  interface StoreStates {
    supportData: SupportData;
  }
  interface StoreSelectors {
    selectSupportState: SupportStates;
    selectSupportApiStatus: FetchStatus;
    selectSupportErrorMessage: string | null;
    selectSupportTypes: SupportType[];
  }
  interface StoreActions {
    doFetchSupportTypes(): Promise<void>;
    /** Settles once the school has it, or with why it hasn't. */
    doSubmitNewDemand(demand: Demand): Sent;
  }
}

const { IN_PROGRESS, SUCCESS, FAILED } = fetchStatus;
const noError = { currentErrorString: null, currentErrorCode: 0 };
const initial: SupportData = {
  supportState: SupportStates.IDLE,
  apiStatus: fetchStatus.IDLE,
  ...noError,
  supportTypes: [],
};

const failed = ({ error }: Action): Partial<SupportData> => ({
  apiStatus: FAILED,
  currentErrorString: error.errorMessage,
  currentErrorCode: error.errorCode,
});

const changes: Record<string, (action: Action) => Partial<SupportData>> = {
  [actions.SUPPORT_FETCH_TYPES]: () => ({
    supportState: SupportStates.FILLING_NEW_TICKET,
    apiStatus: IN_PROGRESS,
    ...noError,
  }),
  [actions.SUPPORT_FETCH_TYPES_SUCCESS]: ({ data }) => ({
    apiStatus: SUCCESS,
    ...noError,
    supportTypes: toSupportTypes(data),
  }),
  [actions.SUPPORT_FETCH_TYPES_FAILED]: failed,
  [actions.SUPPORT_RAISE_NEW_DEMAND]: () => ({
    supportState: SupportStates.SUBMITTING_NEW_TICKET,
    apiStatus: IN_PROGRESS,
  }),
  [actions.SUPPORT_SUBMIT_NEW_TICKET_SUCCESS]: () => ({ apiStatus: SUCCESS, ...noError }),
  [actions.SUPPORT_SUBMIT_NEW_TICKET_FAILED]: failed,
};

function reducer(state: SupportData = initial, action: Action): SupportData {
  const change = Object.hasOwn(changes, action.type) ? changes[action.type](action) : undefined;
  return change ? { ...state, ...change } : state;
}

const ticketOf = (demand: Demand) => ({
  device_type: OS,
  title: demand.subIssueTitle,
  description: encodeServerData(demand.issueDescription),
  detail_info: demand.srcDetails ? JSON.stringify(demand.srcDetails) : null,
  support_category_id: demand.categoryId,
  course_id: demand.courseId,
});

/** What learners tell the school's support. */
export const supportBundle = (): Bundle => ({
  name: "supportData",
  getReducer: () => reducer,
  learnerState: "all",
  selectSupportState: (state) => state.supportData.supportState,
  selectSupportApiStatus: (state) => state.supportData.apiStatus,
  selectSupportErrorMessage: (state) => state.supportData.currentErrorString,
  selectSupportTypes: (state) => state.supportData.supportTypes,
  doFetchSupportTypes: () => (context) =>
    run(context, {
      start: { type: actions.SUPPORT_FETCH_TYPES },
      key: "types",
      request: () => context.httpApi.get(API_URLS.SUPPORT_TYPES_URL),
      succeed: (data) => ({ type: actions.SUPPORT_FETCH_TYPES_SUCCESS, data }),
      fail: (error) => ({ type: actions.SUPPORT_FETCH_TYPES_FAILED, error }),
    }),
  doSubmitNewDemand: (demand) => (context) =>
    send(context, {
      start: { type: actions.SUPPORT_RAISE_NEW_DEMAND },
      request: () => context.httpApi.post(API_URLS.SUPPORT_TICKETS_URL, { ticket: ticketOf(demand) }),
      succeed: (data) => ({ type: actions.SUPPORT_SUBMIT_NEW_TICKET_SUCCESS, data }),
      fail: (error) => ({ type: actions.SUPPORT_SUBMIT_NEW_TICKET_FAILED, error }),
    }),
});
