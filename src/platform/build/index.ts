import school from "school/values";
import type { BuildValues, LoadSchoolRecord } from "./contract";

export type { BuildValueName, BuildValues, ServiceValueName } from "./contract";

const { files: _, ...values } = school;
export const buildValues: BuildValues = values;
/** Changes with the app's code. */
export const release = buildValues.CODE_BUNDLE_ID;
export const loadSchoolRecord: LoadSchoolRecord = async () => (await import("school/configuration")).default;
