import {
  deviceType,
  getDeviceUniqueId,
  OS,
  TAVOAnalyticsAPPType,
  UNIQUE_VISITOR_ID_PERSIST_KEY,
} from "@/core/constants";
import { getAppDisplayVersion } from "@/core/utils";
import { device } from "@/platform/device";
import { localWebStorage } from "./webStorage";

const UNAVAILABLE = "unavailable";
const VISITOR_VERSION = 0;

/** Id of this device, which is sent as `device_id` with every sign-in. */
export const getUniqueDeviceId = (): Promise<string> => getDeviceUniqueId();

/** Returns a new id at every call. The ids identify analytics events. */
export const getUniqueId = (): string => device.createUuid();

export const getDevicePropertiesBasedOnPlatform = async (ipAddress?: string | null) => ({
  s_ip_address: ipAddress || UNAVAILABLE,
  n_app_type: OS === deviceType.DEVICE_ANDROID ? TAVOAnalyticsAPPType.ANDROID : TAVOAnalyticsAPPType.IOS,
  s_device_id: await getUniqueDeviceId(),
  s_browser_name: UNAVAILABLE,
  s_browser_os: UNAVAILABLE,
  s_browser_version: UNAVAILABLE,
  s_app_version: getAppDisplayVersion(),
});

/** A stable id for this browser. Phones don't store the id, so they get a new one at each call. */
export async function getVisitorId(): Promise<string> {
  const known = await localWebStorage.getValue(UNIQUE_VISITOR_ID_PERSIST_KEY, VISITOR_VERSION, 0);
  if (known) return String(known);
  const id = getUniqueId();
  if (!id) return "0";
  void localWebStorage.setValue(UNIQUE_VISITOR_ID_PERSIST_KEY, id, VISITOR_VERSION);
  return id;
}
