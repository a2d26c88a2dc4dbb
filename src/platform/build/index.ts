/*
 * Prepares the school's settings when the module loads, and imports its larger configuration only
 * on request.
 */
import school from "school/values";
import type { LoadSchoolRecord } from "./contract";
import { givenValues } from "./givenValues";

export type { BuildValueName, BuildValues, ServiceValueName } from "./contract";

/**
 * `files` is an object and not a text value, so it is left out.
 */
const { files: _, ...values } = school;
export const buildValues = givenValues(values);
/** Identifies the running release of the app's code. */
export const release = buildValues.CODE_BUNDLE_ID;
export const loadSchoolRecord: LoadSchoolRecord = async () => (await import("school/configuration")).default;
