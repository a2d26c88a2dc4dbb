import { cacheRestoreState, fetchStatus } from "@/core/constants";
import type { ValueOf } from "./table";

export { cacheRestoreState, fetchStatus };

/** State of the last request for a screen's data. */
export const FetchStatus = fetchStatus;
export type FetchStatus = ValueOf<typeof FetchStatus>;

export const FetchStatusStringValue = Object.freeze({
  IDLE: "IDLE",
  IN_PROGRESS: "IN_PROGRESS",
  SUCCESS: "SUCCESS",
  FAILED: "FAILED",
} as const);

/** State of restoring a store bundle's state from the phone's storage. */
export const CacheRestoreState = cacheRestoreState;
export type CacheRestoreState = ValueOf<typeof CacheRestoreState>;

/** Why a page of a list is being fetched. */
export const flatListLoadType = Object.freeze({
  NO_LOAD: 0,
  FIRST_LOAD: 1, // full-screen loader; a failure shows the error screen
  REFRESH: 2, // replaces the rows
  LOAD_MORE: 3, // appends rows
} as const);
export type FlatListLoadType = ValueOf<typeof flatListLoadType>;

export const PromiseStates = Object.freeze({
  LOADING: "loading",
  ERROR: "error",
  SUCCESS: "success",
  NOT_REQUESTED: "not-requested",
} as const);
export type PromiseStates = ValueOf<typeof PromiseStates>;
