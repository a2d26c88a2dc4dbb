import Constants from "expo-constants";
import type { BuildValues, LoadSchoolRecord } from "./contract";

export { type BuildValueName, type BuildValues, buildValueNames, serviceHostNames } from "./contract";

declare global {
  /** Set before the page loads, these let one web build run as any school. */
  var __BUILD_VALUES__: BuildValues | undefined;
  var __SCHOOL_RECORD__: object | undefined;
}

export const buildValues: BuildValues = {
  ...(Constants.expoConfig?.extra?.build as BuildValues | undefined),
  ...globalThis.__BUILD_VALUES__,
};
export const isDevelopment = __DEV__;
export const loadSchoolRecord: LoadSchoolRecord = async () =>
  globalThis.__SCHOOL_RECORD__ ?? (await import("school/configuration")).default;
