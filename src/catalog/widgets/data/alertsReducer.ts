/*
 * Keeps the list of alerts and the route parameters for the lesson of one alert. A widget or the
 * page with all alerts raises `shouldFetchDataForWidget`, and the start of a list request lowers
 * it again. Both kinds of request write to the same `fetchStatus`, and `alertState` records which
 * kind came last. Responses pass through `afterAnswer`, which decides whether they still count and
 * converts them with the functions in `alerts`.
 */
import type { RequestFailure } from "@/core/app-state";
import {
  type FetchStatus,
  fetchStatus,
  navigatorScreens,
  notifications,
  type ValueOf,
  widgetNotifications,
} from "@/core/constants";
import type { Action } from "@/core/store";
import { alertApiActions as actions, alertState } from "@/courses";
import type { AlertNavParams, EventData } from "../../models/alerts";
import { getAlertNavParams, setAlertsData } from "./alerts";

const { IDLE, IN_PROGRESS, SUCCESS, FAILED } = fetchStatus;
const { GETTING_ALERT_LIST, GETTING_ACTUAL_IDS } = alertState;

export interface AllAlertsData {
  fetchStatus: FetchStatus;
  /** The latest request: either for the list of alerts, or for the lesson of a single alert. */
  alertState: ValueOf<typeof alertState>;
  upcomingEvents: EventData[];
  /**
   * The alert whose lesson was requested last. 0 means none.
   */
  currentAlertId: number;
  currentAlertNavParams: AlertNavParams | null;
  shouldFetchDataForWidget: boolean;
  widgetParams: { alertCount?: number };
  error: RequestFailure;
}

/**
 * The `IDLE` status has a second role: `afterAnswer` drops responses while it is set. Returning to
 * this state therefore also cancels the effect of pending requests.
 */
const initial: AllAlertsData = {
  fetchStatus: IDLE,
  alertState: alertState.IDLE,
  upcomingEvents: [],
  currentAlertId: 0,
  currentAlertNavParams: null,
  shouldFetchDataForWidget: false,
  widgetParams: {},
  error: { errorCode: 0, errorMessage: "" },
};

type Answered = Action<
  | typeof actions.ALERT_API_SUCCESS
  | typeof actions.ALERT_API_FAILURE
  | typeof actions.FETCH_ACTUAL_ALERTS_IDS_SUCCESS
  | typeof actions.FETCH_ACTUAL_ALERTS_IDS_FAILED
>;

/**
 * The request for the list of alerts and the request for the lesson of a single alert share one status, which
 * belongs to the latest request. After a reset, pending responses are ignored.
 */
function afterAnswer(state: AllAlertsData, action: Answered): AllAlertsData {
  const isOfList = action.type === actions.ALERT_API_SUCCESS || action.type === actions.ALERT_API_FAILURE;
  const isLast = state.alertState === (isOfList ? GETTING_ALERT_LIST : GETTING_ACTUAL_IDS);
  // Changes the status only for the latest kind of request. Example: the list is loading when a
  // learner opens an alert. The list's response then fills `upcomingEvents`, but the status stays
  // `IN_PROGRESS` until the lesson's response arrives.
  const ended = (status: FetchStatus) => ({ ...state, fetchStatus: isLast ? status : state.fetchStatus });
  // A late response for a single lesson is dropped once the list has been requested again, whereas
  // a late list is still used.
  if (state.fetchStatus === IDLE || !(isLast || isOfList)) return state;
  switch (action.type) {
    case actions.ALERT_API_SUCCESS:
      return { ...ended(SUCCESS), upcomingEvents: setAlertsData(action.response) };
    case actions.FETCH_ACTUAL_ALERTS_IDS_SUCCESS:
      return {
        ...ended(SUCCESS),
        currentAlertNavParams: state.currentAlertId ? getAlertNavParams(action.response) : null,
      };
    default:
      return { ...ended(FAILED), error: action.error };
  }
}

export function reducer(state: AllAlertsData = initial, action: Action): AllAlertsData {
  switch (action.type) {
    case actions.ALERT_API_REQUEST:
      return {
        ...state,
        alertState: GETTING_ALERT_LIST,
        fetchStatus: IN_PROGRESS,
        shouldFetchDataForWidget: false,
      };
    case actions.FETCH_ACTUAL_ALERTS_IDS:
      return {
        ...state,
        alertState: GETTING_ACTUAL_IDS,
        fetchStatus: IN_PROGRESS,
        currentAlertId: action.alertId,
      };
    case actions.ALERT_API_SUCCESS:
    case actions.ALERT_API_FAILURE:
    case actions.FETCH_ACTUAL_ALERTS_IDS_SUCCESS:
    case actions.FETCH_ACTUAL_ALERTS_IDS_FAILED:
      return afterAnswer(state, action);
    case widgetNotifications.ALERT_LOADED:
      // A failed status is cleared for the new widget. Other statuses must stay, because resetting
      // `IN_PROGRESS` to `IDLE` would make `afterAnswer` ignore the response that is on its way.
      return {
        ...state,
        fetchStatus: state.fetchStatus === FAILED ? IDLE : state.fetchStatus,
        shouldFetchDataForWidget: true,
        widgetParams: action.payload.widgetParams,
      };
    case notifications.CLEAR_CACHE:
      // On a refresh the old alerts stay visible until new ones arrive. The rest is reset in both
      // cases.
      return action.isRefresh ? { ...initial, upcomingEvents: state.upcomingEvents } : initial;
    case notifications.NAVIGATION_CHANGED:
      // The page with all alerts needs the complete list, but widgets may have loaded only a part of it.
      return action.currentScreen === navigatorScreens.VIEW_ALL_ALERTS
        ? { ...initial, shouldFetchDataForWidget: true }
        : state;
    default:
      return state;
  }
}
