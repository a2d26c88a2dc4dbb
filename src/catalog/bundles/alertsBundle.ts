import type { RequestFailure } from "@/core/app-state";
import { type CacheRestoreState, type FetchStatus, fetchStatus, type ValueOf } from "@/core/constants";
import { type Bundle, stateBundle } from "@/core/store";
import { alertState } from "@/courses";
import type { AlertNavParams, EventData } from "../models/alerts";

interface AllAlertsData {
  fetchStatus: FetchStatus;
  /** Which request ran last: the list's, or the one that finds where an alert leads. */
  alertState: ValueOf<typeof alertState>;
  upcomingEvents: EventData[];
  currentAlertId: number;
  currentAlertNavParams: AlertNavParams | null;
  shouldFetchDataForWidget: boolean;
  widgetParams: { alertCount?: number };
  error: RequestFailure;
}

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
    doFetchAlertsData(alertCount?: number, isViewAll?: boolean, bundleId?: number): Promise<void>;
    /** Where the alert leads, or null when it leads nowhere or another one was asked for meanwhile. */
    doFetchActualAlertId(alertId: number): Promise<AlertNavParams | null>;
  }
}

const initial: AllAlertsData = {
  fetchStatus: fetchStatus.IDLE,
  alertState: alertState.IDLE,
  upcomingEvents: [],
  currentAlertId: 0,
  currentAlertNavParams: null,
  shouldFetchDataForWidget: false,
  widgetParams: {},
  error: { errorCode: 0, errorMessage: "" },
};

/** Upcoming live classes. */
export const alertsBundle: Bundle = {
  ...stateBundle("alertsBundle", initial),
  selectAlertsFetchStatus: (state) => state.alertsBundle.fetchStatus,
  selectAlertsData: (state) => state.alertsBundle.upcomingEvents,
  selectAlertsError: (state) => state.alertsBundle.error,
  selectCurrentLiveAlertId: (state) => state.alertsBundle.currentAlertId,
  selectCurrentAlertState: (state) => state.alertsBundle.alertState,
  selectCurrentAlertNavParams: (state) => state.alertsBundle.currentAlertNavParams,
  selectShouldFetchAlertWidget: (state) => state.alertsBundle.shouldFetchDataForWidget,
  selectAlertWidgetDataParams: (state) => state.alertsBundle.widgetParams,
  selectAlertWidgetCacheRestoreState: (state) => state.categoryBundle.cacheRestoreState,
  doFetchAlertsData: () => async () => undefined,
  doFetchActualAlertId: () => async () => null,
};
