import {
  applicationId,
  applicationName,
  nativeApplicationVersion,
  nativeBuildVersion,
} from "expo-application";
import Constants from "expo-constants";
import type * as Device from "expo-device";
import { requireOptionalNativeModule } from "expo-modules-core";
import { Dimensions, PixelRatio } from "react-native";
import { initialWindowMetrics } from "react-native-safe-area-context";
import type { ReadDeviceInfo } from "./contract";

export type { DeviceInfo } from "./contract";

/** Height of the status bar on phones without a camera cutout. */
const PLAIN_STATUS_BAR = 24;

const TABLET = 2;

/** If the phone doesn't provide a value, the report contains null for it. Otherwise the whole report would fail. */
const ifGiven = <Value>(value: Promise<Value>): Promise<Value | null> => value.catch(() => null);

/**
 * Reads a single constant without the library's JavaScript, which would read all constants at once. On Android 12,
 * reading all of them throws an error, because the system refuses to return the phone's name.
 */
function readFact<Name extends keyof typeof Device>(name: Name): (typeof Device)[Name] | null {
  try {
    return requireOptionalNativeModule<typeof Device>("ExpoDevice")?.[name] ?? null;
  } catch {
    return null;
  }
}

/** The values are read on every call, because the free storage and the orientation change. */
export const readDeviceInfo: ReadDeviceInfo = async () => {
  const [{ getCarrierNameAsync }, { Paths }] = await Promise.all([
    import("expo-cellular"),
    import("expo-file-system"),
  ]);
  const { width, height, fontScale } = Dimensions.get("window");
  return {
    APILevel: readFact("platformApiLevel"),
    AppName: applicationName,
    Brand: readFact("brand"),
    BuildNumber: nativeBuildVersion,
    BundleID: applicationId,
    Carrier: await ifGiven(getCarrierNameAsync()),
    DeviceID: readFact("modelId") ?? readFact("designName"),
    DeviceName: readFact("deviceName"),
    FontScale: fontScale ?? PixelRatio.getFontScale(),
    FreeDiskStorage: Paths.availableDiskSpace,
    Manufacturer: readFact("manufacturer"),
    MaxMemory: (await ifGiven(Promise.resolve(readFact("getMaxMemoryAsync")?.()))) ?? null,
    Model: readFact("modelName"),
    ReadableVersion: `${nativeApplicationVersion}.${nativeBuildVersion}`,
    SystemName: readFact("osName"),
    SystemVersion: readFact("osVersion"),
    TotalDiskCapacity: Paths.totalDiskSpace,
    TotalMemory: readFact("totalMemory"),
    UserAgent: await ifGiven(Constants.getWebViewUserAgentAsync()),
    Version: nativeApplicationVersion,
    IsEmulator: readFact("isDevice") === false,
    IsTablet: readFact("deviceType") === TABLET,
    HasNotch: (initialWindowMetrics?.insets.top ?? 0) > PLAIN_STATUS_BAR,
    IsLandscape: width > height,
  };
};
