import Constants from "expo-constants";
import type { BuildValues } from "./contract";

export { type BuildValueName, type BuildValues, buildValueNames, serviceHostNames } from "./contract";

declare global {
  /** Set before the page loads, it lets one web build run as any school. */
  var __BUILD_VALUES__: BuildValues | undefined;
}

export const buildValues: BuildValues = {
  ...(Constants.expoConfig?.extra?.build as BuildValues | undefined),
  ...globalThis.__BUILD_VALUES__,
};
export const isDevelopment = __DEV__;
