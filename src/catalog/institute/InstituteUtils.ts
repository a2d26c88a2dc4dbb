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
  /** Without it the page belongs to no drawer, and its bar leads back. */
  onHandleMenu?: () => void;
  navigateToNotifications: () => void;
}

interface StoreValues {
  institutePageInfo: InstitutePageInfo;
  instituteFetchStatus: FetchStatus;
  inAppNotificationsLatestCount: number;
}

export const constructInstituteData = (store: StoreValues): InstituteData => ({
  customerConfigData: getCustomerConfig(),
  institutedata: store.institutePageInfo,
  iinstituteFetchStatus: store.instituteFetchStatus,
  appDisplayVersion: getAppDisplayVersion(),
  inAppNotificationsLatestCount: store.inAppNotificationsLatestCount,
});
