import school from "school/values";
import type { BuildValues, LoadSchoolRecord } from "./contract";
import { givenValues } from "./givenValues";

export type { BuildValueName, BuildValues, ServiceValueName } from "./contract";

declare global {
  /** Both variables can be set before the page loads, so that one web build can run as the app of any school. */
  var __BUILD_VALUES__: BuildValues | undefined;
  var __SCHOOL_RECORD__: object | undefined;
}

const { files: _, ...values } = school;
export const buildValues = givenValues({ ...values, ...globalThis.__BUILD_VALUES__ });
/** Identifies the running release of the app's code: the URL of the script contains a hash of the script's contents. */
export const release = (document.currentScript as HTMLScriptElement | null)?.src;
export const loadSchoolRecord: LoadSchoolRecord = async () =>
  globalThis.__SCHOOL_RECORD__ ?? (await import("school/configuration")).default;
