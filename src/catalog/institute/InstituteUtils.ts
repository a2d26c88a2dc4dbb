/*
 * Defines what the page about the school receives, and builds its data. Values from the store are
 * combined with the configuration and the app version, which are read directly and not through the
 * store.
 */
import { type CustomerConfig, getCustomerConfig } from "@/core/config";
import type { FetchStatus } from "@/core/constants";
import { getAppDisplayVersion } from "@/core/utils";
import type { InstitutePageInfo } from "./institutePage";

export interface InstituteData {
  customerConfigData: CustomerConfig;
  institutedata: InstitutePageInfo;
  iinstituteFetchStatus: FetchStatus;
  appDisplayVersion: string;
  inAppNotificationsLatestCount: number;
}

export interface InstituteCallbacks {
  /** Missing if the page isn't inside a drawer. The navigation bar then has a back button. */
  onHandleMenu?: () => void;
  navigateToNotifications: () => void;
}

/**
 * The values that `InstituteFunction` selects with `useStore`. The selector
 * `selectInstitutePageInfo`, for example, supplies `institutePageInfo`.
 */
interface StoreValues {
  institutePageInfo: InstitutePageInfo;
  instituteFetchStatus: FetchStatus;
  inAppNotificationsLatestCount: number;
}

/**
 * Each call returns a new object, so its identity changes between renders even if the values are
 * the same.
 */
export const constructInstituteData = (store: StoreValues): InstituteData => ({
  customerConfigData: getCustomerConfig(),
  institutedata: store.institutePageInfo,
  iinstituteFetchStatus: store.instituteFetchStatus,
  appDisplayVersion: getAppDisplayVersion(),
  inAppNotificationsLatestCount: store.inAppNotificationsLatestCount,
});
