/*
 * Decides from a course's bit mask whether a download mode is enabled on a type of device. The
 * device selects a column, the mode a row of DOWNLOAD_SUPPORTED_DEVICES, and the bit found there
 * is tested in the mask.
 */
import { type DeviceType, deviceType, OS } from "@/core/constants";
import { DOWNLOAD_SUPPORTED_DEVICES } from "../../core";

type DownloadMode = keyof typeof DOWNLOAD_SUPPORTED_DEVICES;
type Course = { downloadSupportedDevicesBinIntValue?: number | null } | null | undefined;

/**
 * Device types without an entry here, such as the web, have no download mode, whatever the mask
 * says.
 */
const columns: Partial<Record<DeviceType, keyof (typeof DOWNLOAD_SUPPORTED_DEVICES)[DownloadMode]>> = {
  [deviceType.DEVICE_ANDROID]: "ANDROID_APP",
  [deviceType.DEVICE_IOS]: "IOS_APP",
  [deviceType.DEVICE_WINDOWS]: "WINDOWS_APP",
  [deviceType.DEVICE_MAC]: "MAC_APP",
};

/** Whether the school allows this download mode for the course on the given type of device. */
export function isDownloadEnabled(course: Course, mode: DownloadMode, device: DeviceType = OS): boolean {
  const column = columns[device];
  // A missing course or setting counts as 0, which has no bits set and so enables nothing.
  const chosen = course?.downloadSupportedDevicesBinIntValue ?? 0;
  return column !== undefined && (chosen & DOWNLOAD_SUPPORTED_DEVICES[mode][column]) !== 0;
}

export const getIsMandatoryDownloadAndPlayEnabled = (course: Course) =>
  isDownloadEnabled(course, "DONWLOAD_AND_PLAY");
export const getIsOptionalDownloadOrPlayEnabled = (course: Course) =>
  isDownloadEnabled(course, "DOWNLOAD_OR_PLAY");
