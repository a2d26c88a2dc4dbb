import {
  applicationId,
  applicationName,
  nativeApplicationVersion,
  nativeBuildVersion,
} from "expo-application";
import Constants from "expo-constants";
import { Dimensions, PixelRatio } from "react-native";
import { initialWindowMetrics } from "react-native-safe-area-context";
import type { ReadDeviceInfo } from "./contract";

export type { DeviceInfo } from "./contract";

/** A status bar is this high unless it makes room for a camera. */
const PLAIN_STATUS_BAR = 24;

/** A fact that the phone keeps to itself is missing from the report and stops nothing. */
const ifGiven = <Value>(value: Promise<Value>): Promise<Value | null> => value.catch(() => null);

/** Read anew each time: the free space changes, and so does how the phone is held. */
export const readDeviceInfo: ReadDeviceInfo = async () => {
  const [device, { getCarrierNameAsync }, { Paths }] = await Promise.all([
    import("expo-device"),
    import("expo-cellular"),
    import("expo-file-system"),
  ]);
  const { width, height, fontScale } = Dimensions.get("window");
  return {
    APILevel: device.platformApiLevel,
    AppName: applicationName,
    Brand: device.brand,
    BuildNumber: nativeBuildVersion,
    BundleID: applicationId,
    Carrier: await ifGiven(getCarrierNameAsync()),
    DeviceID: device.modelId ?? device.designName,
    DeviceName: device.deviceName,
    FontScale: fontScale ?? PixelRatio.getFontScale(),
    FreeDiskStorage: Paths.availableDiskSpace,
    Manufacturer: device.manufacturer,
    MaxMemory: await ifGiven(device.getMaxMemoryAsync()),
    Model: device.modelName,
    ReadableVersion: `${nativeApplicationVersion}.${nativeBuildVersion}`,
    SystemName: device.osName,
    SystemVersion: device.osVersion,
    TotalDiskCapacity: Paths.totalDiskSpace,
    TotalMemory: device.totalMemory,
    UserAgent: await ifGiven(Constants.getWebViewUserAgentAsync()),
    Version: nativeApplicationVersion,
    IsEmulator: !device.isDevice,
    IsTablet: device.deviceType === device.DeviceType.TABLET,
    HasNotch: (initialWindowMetrics?.insets.top ?? 0) > PLAIN_STATUS_BAR,
    IsLandscape: width > height,
  };
};
