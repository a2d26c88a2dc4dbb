/*
 * Answers with the values of a simulated phone, but takes the orientation from the browser window
 * at each call.
 */
import { exposeControls } from "../simulated-device";
import type { ReadDeviceInfo } from "./contract";

export type { DeviceInfo } from "./contract";

/**
 * In bytes, so `MaxMemory` below is 1,073,741,824 / 2 = 536,870,912.
 */
const GIGABYTE = 1024 ** 3;

/** Values of the Android phone that the browser simulates. */
const controls = exposeControls("deviceInfo", {
  APILevel: 34,
  AppName: "Learner",
  Brand: "google",
  BuildNumber: "1",
  BundleID: "school.learner",
  Carrier: null,
  DeviceID: "shiba",
  DeviceName: "Pixel 8",
  FontScale: 1,
  FreeDiskStorage: 40 * GIGABYTE,
  Manufacturer: "Google",
  MaxMemory: GIGABYTE / 2,
  Model: "Pixel 8",
  ReadableVersion: "1.0.1",
  SystemName: "Android",
  SystemVersion: "14",
  TotalDiskCapacity: 128 * GIGABYTE,
  TotalMemory: 8 * GIGABYTE,
  UserAgent: navigator.userAgent,
  Version: "1.0",
  IsEmulator: false,
  IsTablet: false,
  HasNotch: true,
  IsLandscape: false,
});

/**
 * `IsLandscape` must follow the spread to override the stored value. A square window counts as
 * portrait.
 */
export const readDeviceInfo: ReadDeviceInfo = async () => ({
  ...controls,
  IsLandscape: window.innerWidth > window.innerHeight,
});
