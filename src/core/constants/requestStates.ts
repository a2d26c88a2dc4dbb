import type { ValueOf } from "./valueOf";

/** State of the last request for a bundle's data. */
export const fetchStatus = Object.freeze({
  IDLE: 0,
  IN_PROGRESS: 1,
  SUCCESS: 2,
  FAILED: 3,
} as const);
export type FetchStatus = ValueOf<typeof fetchStatus>;

/** State of reading a bundle's data from the storage. Unlike `fetchStatus`, it starts at 1. */
export const cacheRestoreState = Object.freeze({
  NOT_RESTORED: 1,
  RESTORING: 2,
  RESTORED: 3,
  RESTORE_FAILED: 4,
} as const);
export type CacheRestoreState = ValueOf<typeof cacheRestoreState>;
