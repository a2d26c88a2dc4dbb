/*
 * Loads the list of upcoming live classes for widgets and the "View All" screen, and looks up the
 * route parameters that open one class. The state holds a flag and parameters for what a widget
 * needs, and the reactor at the end turns them into a doFetchAlertsData call while the fetch
 * status is idle. Both fetches report through messages to the imported reducer, and the selectors
 * read what it has stored. The lookup of one class isn't started by the reactor: its caller awaits
 * doFetchActualAlertId, which reads its result back from the store.
 */
import { type Failed, failWith, type RequestFailure, run, send } from "@/core/app-state";
import { getCustomerConfig } from "@/core/config";
import {
  type CacheRestoreState,
  type FetchStatus,
  fetchStatus,
  navigatorScreens,
  type widgetNotifications,
} from "@/core/constants";
import { KvoLogger } from "@/core/log";
import { type Bare, type Bundle, createSelector } from "@/core/store";
import { API_URLS, alertApiActions as actions, DEFAULT_ALERT_COUNT } from "@/courses";
import { t } from "@/i18n";
import type { AlertNavParams, EventData } from "../models/alerts";
import { type AlertsAnswer, type AlertTargetAnswer, getAlertNavParams } from "../widgets/data/alerts";
import { type AllAlertsData, reducer } from "../widgets/data/alertsReducer";
import type { WidgetDemand } from "../widgets/data/constants";

/**
 * Merges into the global store interfaces, so that selectors and action creators are typed by name
 * wherever the store is used. The key in StoreStates has to equal the member that the selectors
 * below read, `state.alertsBundle`.
 */
declare global {
  interface StoreStates {
    alertsBundle: AllAlertsData;
  }
  interface StoreSelectors {
    selectAlertsFetchStatus: FetchStatus;
    selectAlertsData: EventData[];
    selectAlertsError: RequestFailure;
    selectCurrentLiveAlertId: number;
    selectCurrentAlertState: AllAlertsData["alertState"];
    selectCurrentAlertNavParams: AlertNavParams | null;
    selectShouldFetchAlertWidget: boolean;
    selectAlertWidgetDataParams: AllAlertsData["widgetParams"];
    selectAlertWidgetCacheRestoreState: CacheRestoreState;
  }
  interface StoreActions {
    /**
     * With isViewAll, alertCount has no effect and the server gets no limit. Otherwise a missing
     * count or a count of 0 falls back to DEFAULT_ALERT_COUNT.
     */
    doFetchAlertsData(alertCount?: number, isViewAll?: boolean, bundleId?: number): Promise<void>;
    /**
     * Resolves to the route parameters that open a live class. Resolves to null if there is no such class, or
     * if another one was requested in the meantime.
     */
    doFetchActualAlertId(alertId: number): Promise<AlertNavParams | null>;
  }
  interface StoreMessages {
    [actions.ALERT_API_REQUEST]: Bare;
    [actions.ALERT_API_SUCCESS]: { response: AlertsAnswer };
    [actions.ALERT_API_FAILURE]: Failed;
    /**
     * Carries the id of the requested class, so the reducer knows which class is meant before the
     * response arrives.
     */
    [actions.FETCH_ACTUAL_ALERTS_IDS]: { alertId: number };
    [actions.FETCH_ACTUAL_ALERTS_IDS_SUCCESS]: { response: AlertTargetAnswer };
    [actions.FETCH_ACTUAL_ALERTS_IDS_FAILED]: Failed;
    [widgetNotifications.ALERT_LOADED]: WidgetDemand<AllAlertsData["widgetParams"]>;
  }
}

const doFetchAlertsData: Bundle["doFetchAlertsData"] = (alertCount, isViewAll, bundleId) => (context) => {
  // Spreading a falsy value adds nothing, so each optional parameter is either complete or absent.
  // For example, (5, false, 12) sends no_of_upcoming_events 5 and course_id 12, whereas (5, true,
  // 12) sends only course_id 12 next to the school. A bundleId of 0 counts as no bundle.
  const params = {
    school_id: getCustomerConfig().SCHOOL_ID,
    ...(!isViewAll && { no_of_upcoming_events: alertCount || DEFAULT_ALERT_COUNT }),
    ...(bundleId && { course_id: bundleId }),
  };
  // The key is the serialized parameters, so two calls share a key only if school, count and
  // course all agree.
  return run<AlertsAnswer>(context, {
    start: { type: actions.ALERT_API_REQUEST },
    key: JSON.stringify(params),
    audience: "everyone",
    request: () => context.httpApi.get(API_URLS.ALERT_URL, params),
    succeed: (response) => ({ type: actions.ALERT_API_SUCCESS, response }),
    fail: (error) => ({ type: actions.ALERT_API_FAILURE, error }),
  });
};

const doFetchActualAlertId: Bundle["doFetchActualAlertId"] = (alertId) => async (context) => {
  const params = { school_id: getCustomerConfig().SCHOOL_ID, no_of_upcoming_events: DEFAULT_ALERT_COUNT };
  // Unlike the list, this call needs to know how the request ended, so it awaits `send` and keeps
  // the result. A truthy value means that the parameters in the store must not be used for this
  // call.
  const refusal = await send<AlertTargetAnswer>(context, {
    start: { type: actions.FETCH_ACTUAL_ALERTS_IDS, alertId },
    key: alertId,
    audience: "everyone",
    request: () => context.httpApi.get(`${API_URLS.ALERT_URL}/${alertId}`, params),
    succeed: (response) => {
      // The success message is built only if route parameters can be derived from the response.
      // Otherwise the error is logged and thrown, so the reducer never sees an unusable response
      // as a success.
      if (getAlertNavParams(response)) return { type: actions.FETCH_ACTUAL_ALERTS_IDS_SUCCESS, response };
      KvoLogger.error("alerts", "doFetchActualAlertId", "error getAlertNavParams");
      throw failWith(t("common:errorHead.unexpectedError"));
    },
    fail: (error) => ({ type: actions.FETCH_ACTUAL_ALERTS_IDS_FAILED, error }),
  });
  // The parameters come from the state and not from the response, so this line has to run after
  // `send` has finished.
  return refusal ? null : context.store.selectCurrentAlertNavParams();
};

/** Upcoming live classes. */
export const alertsBundle: Bundle = {
  name: "alertsBundle",
  getReducer: () => reducer,
  // These members are reset when the learner changes, because the product in which a live class opens depends
  // on the learner. The list of live classes is the same for all learners.
  learnerState: { members: ["currentAlertId", "currentAlertNavParams"], stored: [] },
  selectAlertsFetchStatus: (state) => state.alertsBundle.fetchStatus,
  selectAlertsData: (state) => state.alertsBundle.upcomingEvents,
  selectAlertsError: (state) => state.alertsBundle.error,
  selectCurrentLiveAlertId: (state) => state.alertsBundle.currentAlertId,
  selectCurrentAlertState: (state) => state.alertsBundle.alertState,
  selectCurrentAlertNavParams: (state) => state.alertsBundle.currentAlertNavParams,
  selectShouldFetchAlertWidget: (state) => state.alertsBundle.shouldFetchDataForWidget,
  selectAlertWidgetDataParams: (state) => state.alertsBundle.widgetParams,
  selectAlertWidgetCacheRestoreState: (state) => state.categoryBundle.cacheRestoreState,
  doFetchAlertsData,
  doFetchActualAlertId,

  reactShouldFetchAlertsBundleData: createSelector(
    "selectAlertsFetchStatus",
    "selectNavigationCurrentScreen",
    "selectShouldFetchAlertWidget",
    "selectAlertWidgetDataParams",
    "selectNavigationData",
    (status, screen, isWanted, { alertCount }, { bundleId }) => {
      // Requiring the idle status keeps the reactor from asking again while a request is pending
      // or after it has ended.
      if (!isWanted || status !== fetchStatus.IDLE) return undefined;
      // All widgets show the same list of live classes, so it contains the classes of all products. Only the
      // screen that opens with "View All" may show the classes of a single bundle instead.
      const isViewAll = screen === navigatorScreens.VIEW_ALL_ALERTS;
      // The bundle id from the route is converted to a number, and both NaN and 0 become
      // undefined. On the "View All" screen "12" gives 12 and a missing id gives undefined; on
      // other screens the result is undefined even if the route has a bundle id.
      const ofBundle = (isViewAll && Number(bundleId)) || undefined;
      return { actionCreator: "doFetchAlertsData", args: [alertCount, isViewAll, ofBundle] };
    },
  ),
};
