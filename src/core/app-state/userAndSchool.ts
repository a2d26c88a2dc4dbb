import type { SchoolConfigResponse } from "@/core/config";
import {
  appConfigApiActions,
  deviceType,
  type FetchStatus,
  fetchStatus,
  notifications,
  OS,
  userAndSchoolActions,
} from "@/core/constants";
import type { Action } from "@/core/store";
import type { LocationProperties } from "./sessionDetails";

/**
 * Which important settings the school has changed since the app was started. The changes take effect only after the app
 * is reopened.
 */
export interface MajorChanges {
  pricingModelChanged: boolean;
  themeConfigChanged: boolean;
  isSegmentConfigChanged: boolean;
}

export interface SchoolConfigData extends MajorChanges {
  fetchStatus: FetchStatus;
  lastFetchTime: number;
  /** The configuration document from the last refetch. */
  data: SchoolConfigResponse | null;
  /** The viewer's currency, from the last response about their location. Like `vl`, it is stored for later starts. */
  currency?: number;
  /** The viewer's location code. Requests that depend on the location wait until it is known. */
  vl?: number;
}

export interface UserAndSchoolInitialData {
  hasUserDismissedStorageConfigAlert: boolean;
  schoolConfigData: SchoolConfigData;
}

const DEFAULT_LOCATION = 1;
export const noChanges: MajorChanges = {
  pricingModelChanged: false,
  themeConfigChanged: false,
  isSegmentConfigChanged: false,
};

/**
 * The state when the app starts. The fetch status is reset, so that the configuration is fetched again. The flags of
 * `MajorChanges` are cleared, because the changed settings take effect with this start.
 */
export const userAndSchoolAtStart = (
  restored: UserAndSchoolInitialData | null | undefined,
  now: number,
): UserAndSchoolInitialData => ({
  hasUserDismissedStorageConfigAlert: OS !== deviceType.DEVICE_ANDROID,
  ...restored,
  schoolConfigData: {
    lastFetchTime: now,
    data: null,
    ...restored?.schoolConfigData,
    ...noChanges,
    fetchStatus: fetchStatus.IDLE,
  },
});

export interface RefetchedSchool extends MajorChanges {
  data: SchoolConfigResponse;
}

/**
 * Only the first refetch after a major change reports the change. The flag for the change is therefore kept until the
 * app is reopened.
 */
const afterRefetch = (told: MajorChanges, found: RefetchedSchool, now: number) => ({
  fetchStatus: fetchStatus.SUCCESS,
  lastFetchTime: now,
  data: found.data,
  pricingModelChanged: told.pricingModelChanged || found.pricingModelChanged,
  themeConfigChanged: told.themeConfigChanged || found.themeConfigChanged,
  isSegmentConfigChanged: told.isSegmentConfigChanged || found.isSegmentConfigChanged,
});

/**
 * Whether loaded prices may belong to another location: they were requested with the default location before the real
 * one was known, or the viewer was elsewhere before. Stale prices are fetched again and stay visible until the new
 * ones arrive.
 */
export function arePricesStale({ vl, currency }: SchoolConfigData, found: LocationProperties): boolean {
  if (vl === undefined) return false;
  return vl !== (found.vl || DEFAULT_LOCATION) || currency !== (found.currency || currency);
}

function schoolChange(
  { currency, vl, ...told }: SchoolConfigData,
  action: Action,
  now: number,
): Partial<SchoolConfigData> | undefined {
  switch (action.type) {
    case appConfigApiActions.SCHOOL_CONFIG_FETCH:
      return { fetchStatus: fetchStatus.IN_PROGRESS };
    case appConfigApiActions.SCHOOL_CONFIG_FETCH_SUCCESS:
      return afterRefetch(told, action, now);
    case appConfigApiActions.SCHOOL_CONFIG_FETCH_FAILURE:
      return { fetchStatus: fetchStatus.FAILED };
    case notifications.CLEAR_CACHE:
      return { fetchStatus: fetchStatus.IDLE };
    case appConfigApiActions.SESSION_LOCATION_INFO_FETCH_SUCCESS: {
      const location = action.data.location_properties;
      return { currency: location.currency || currency, vl: location.vl || DEFAULT_LOCATION };
    }
    case appConfigApiActions.SESSION_LOCATION_INFO_LATE:
    case appConfigApiActions.SESSION_LOCATION_INFO_FETCH_FAILURE:
      return { vl: vl || DEFAULT_LOCATION };
  }
}

export function reduceUserAndSchool(
  state: UserAndSchoolInitialData,
  action: Action,
  now: number,
): UserAndSchoolInitialData {
  if (action.type === userAndSchoolActions.DISABLE_STORAGE_CONFIG_ALERT)
    return { ...state, hasUserDismissedStorageConfigAlert: true };
  const change = schoolChange(state.schoolConfigData, action, now);
  return change ? { ...state, schoolConfigData: { ...state.schoolConfigData, ...change } } : state;
}
