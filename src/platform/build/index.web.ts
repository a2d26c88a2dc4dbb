import school from "school/values";
import type { BuildValues, LoadSchoolRecord } from "./contract";
import { givenValues } from "./givenValues";

export type { BuildValueName, BuildValues, ServiceValueName } from "./contract";

declare global {
  /** Set before the page loads, these let one web build run as any school. */
  var __BUILD_VALUES__: BuildValues | undefined;
  var __SCHOOL_RECORD__: object | undefined;
}

const { files: _, ...values } = school;
export const buildValues = givenValues({ ...values, ...globalThis.__BUILD_VALUES__ });
/** Changes with the app's code: a script's address names its contents. */
export const release = (document.currentScript as HTMLScriptElement | null)?.src;
export const loadSchoolRecord: LoadSchoolRecord = async () =>
  globalThis.__SCHOOL_RECORD__ ?? (await import("school/configuration")).default;
