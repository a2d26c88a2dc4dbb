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

/** What the last refetch found so deeply changed that the app has to be reopened. */
export interface MajorChanges {
  pricingModelChanged: boolean;
  themeConfigChanged: boolean;
  isSegmentConfigChanged: boolean;
}

export interface SchoolConfigData extends MajorChanges {
  fetchStatus: FetchStatus;
  lastFetchTime: number;
  /** The last refetched document. */
  data: SchoolConfigResponse | null;
  /** The viewer's, as the last answer about their location told it. Kept for later starts, as is the next. */
  currency?: number;
  /** The viewer's location code; what depends on it waits until it is there. */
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

/** Every start refetches the configuration, and has itself done what the last changes asked for: reopened the app. */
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

/** A change is news only once, but holds until the app is reopened. */
const afterRefetch = (told: MajorChanges, found: RefetchedSchool, now: number) => ({
  fetchStatus: fetchStatus.SUCCESS,
  lastFetchTime: now,
  data: found.data,
  pricingModelChanged: told.pricingModelChanged || found.pricingModelChanged,
  themeConfigChanged: told.themeConfigChanged || found.themeConfigChanged,
  isSegmentConfigChanged: told.isSegmentConfigChanged || found.isSegmentConfigChanged,
});

/**
 * Whether prices were asked for already that may not be those of this place: it was taken for the usual one until it was
 * known, or the viewer was elsewhere before. Either way they are asked for again, and stay in view until the new ones come.
 */
export function arePricesStale({ vl, currency }: SchoolConfigData, found: LocationProperties): boolean {
  if (vl === undefined) return false;
  return vl !== (found.vl || DEFAULT_LOCATION) || currency !== (found.currency || currency);
}

/** What an action changes in the state of the school's configuration. */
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
