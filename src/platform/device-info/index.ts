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

/** A status bar is this high unless it makes room for a camera. */
const PLAIN_STATUS_BAR = 24;

const TABLET = 2;

/** A fact that the phone keeps to itself is missing from the report and stops nothing. */
const ifGiven = <Value>(value: Promise<Value>): Promise<Value | null> => value.catch(() => null);

/**
 * One by one, past the library's own code: that reads all of them at once, and Android 12 refuses the name which its
 * owner gave the phone.
 */
function readFact<Name extends keyof typeof Device>(name: Name): (typeof Device)[Name] | null {
  try {
    return requireOptionalNativeModule<typeof Device>("ExpoDevice")?.[name] ?? null;
  } catch {
    return null;
  }
}

/** Read anew each time: the free space changes, and so does how the phone is held. */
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
