import { getCustomerConfig } from "@/core/config-state";

export interface OtaUpdateDetails {
  label?: string;
  version?: string;
  description?: string;
}

declare global {
  /** The over-the-air update that is running, or the empty string if the app runs its built-in code. */
  var otaUpdateDetails: OtaUpdateDetails | "" | undefined;
}

export const getOtaUpdateDetails = () => globalThis.otaUpdateDetails;

/** The version as menus show it: app version, native version, school id, update label and build time. */
export function getAppDisplayVersion(): string {
  const { APP_VERSION, NATIVE_VERSION, SCHOOL_ID, TIME_STAMP } = getCustomerConfig();
  const present = (text: string | undefined, otherwise: string) =>
    Number(text) === 0 || !text ? otherwise : text;
  const updateLabel = (getOtaUpdateDetails() || undefined)?.label ?? "";
  return `${present(APP_VERSION, "3")}.${NATIVE_VERSION}.${SCHOOL_ID}-${updateLabel}-${present(TIME_STAMP, "0")}`;
}

export function getAppVersion(): string {
  const { APP_VERSION, NATIVE_VERSION } = getCustomerConfig();
  return `${APP_VERSION}.${NATIVE_VERSION}`;
}

export const getAppPackagename = (): string => String(getCustomerConfig().APP_PACKAGE_NAME);

export const isCurrentIosAppVersionIsInReview = (): boolean =>
  getCustomerConfig().IOS_APP_VERSION_IN_REVIEW === getAppVersion();
