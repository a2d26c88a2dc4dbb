import Constants from "expo-constants";
import type { BuildValues } from "./contract";

export { type BuildValueName, type BuildValues, buildValueNames, serviceHostNames } from "./contract";

export const buildValues: BuildValues = Constants.expoConfig?.extra?.build ?? {};
export const isDevelopment = __DEV__;
