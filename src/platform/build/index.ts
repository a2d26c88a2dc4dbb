import Constants from "expo-constants";
import type { BuildValues, LoadSchoolRecord } from "./contract";

export { type BuildValueName, type BuildValues, buildValueNames, serviceHostNames } from "./contract";

export const buildValues: BuildValues = Constants.expoConfig?.extra?.build ?? {};
/** Changes with the app's code. */
export const release = buildValues.CODE_BUNDLE_ID;
export const isDevelopment = __DEV__;
export const loadSchoolRecord: LoadSchoolRecord = async () => (await import("school/configuration")).default;
