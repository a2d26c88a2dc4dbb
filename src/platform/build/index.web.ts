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
/**
 * Identifies the running release of the app's code: the URL of each script contains a hash of its contents. The URLs of
 * a development server contain no hash.
 */
export const release = __DEV__ ? undefined : Array.from(document.scripts, ({ src }) => src).join(" ");
export const loadSchoolRecord: LoadSchoolRecord = async () =>
  globalThis.__SCHOOL_RECORD__ ?? (await import("school/configuration")).default;
