/*
 * Chooses the store page for the phone's platform from the customer configuration and hands it to
 * `openExternal`.
 */
import { getCustomerConfig } from "@/core/config";
import { googleAppStorePrefix } from "@/core/constants";
import { openExternal } from "@/core/links";
import { KvoLogger } from "@/core/log";
import { device } from "@/platform/device";

/** Opens this app's page in the phone's app store. */
export async function navigateToAppStore(): Promise<void> {
  const { APP_PACKAGE_NAME, APP_STORE_URL } = getCustomerConfig();
  const page = device.isIos ? APP_STORE_URL : googleAppStorePrefix + APP_PACKAGE_NAME;
  // A falsy result is only logged; callers still get a resolved promise.
  if (!(await openExternal(page))) KvoLogger.error("navigation", "navigateToAppStore()", "An error occurred");
}
