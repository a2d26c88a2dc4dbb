/*
 * Checks which download modes a course setting enables on a given type of device.
 */
import { deviceType } from "@/core/constants";
import { isDownloadEnabled } from "./downloadModes";

const { DEVICE_ANDROID, DEVICE_MAC, DEVICE_WEB } = deviceType;

// The expected pairs hold DONWLOAD_AND_PLAY first, then DOWNLOAD_OR_PLAY. The sum 8 + 128 sets one
// bit for each mode on a Mac; null enables neither.
test.each([
  [1, DEVICE_ANDROID, [true, false]],
  [16, DEVICE_ANDROID, [false, true]],
  [8 + 128, DEVICE_MAC, [true, true]],
  [255, DEVICE_WEB, [false, false]],
  [null, DEVICE_ANDROID, [false, false]],
])("returns the download modes for the setting %s on device type %s", (chosen, device, expected) => {
  const course = { downloadSupportedDevicesBinIntValue: chosen };
  const modes = ["DONWLOAD_AND_PLAY", "DOWNLOAD_OR_PLAY"] as const;
  expect(modes.map((mode) => isDownloadEnabled(course, mode, device))).toEqual(expected);
});
