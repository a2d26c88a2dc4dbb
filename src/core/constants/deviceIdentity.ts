import { device } from "@/platform/device";
import { AndroidVersion } from "./device";

/** Id of this installation, which is sent as `device_id`. */
export const getDeviceUniqueId = () => device.getUniqueId();

const isVersion = (text: string) => /^\d+(\.\d+)*$/.test(text);

/** Compares dotted versions part by part; a missing part counts as 0. */
export function isVersionAtMost(version: string, limit: string): boolean {
  const limits = limit.split(".").map(Number);
  const parts = version.split(".").map(Number);
  const length = Math.max(parts.length, limits.length);
  for (let i = 0; i < length; i++) {
    const difference = (parts[i] ?? 0) - (limits[i] ?? 0);
    if (difference !== 0) return difference < 0;
  }
  return true;
}

/**
 * Whether the Android version is lower than or, despite the function's name, equal to the expected version. Always
 * false on iOS.
 */
export const isAndroidVersionIsLowerThanExpectedVersion = (expected: string) =>
  AndroidVersion !== 0 && isVersion(AndroidVersion) && isVersionAtMost(AndroidVersion, expected);
