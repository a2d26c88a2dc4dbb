import type { ValueOf } from "./valueOf";

export const fetchStatus = Object.freeze({
  IDLE: 0,
  IN_PROGRESS: 1,
  SUCCESS: 2,
  FAILED: 3,
} as const);
export type FetchStatus = ValueOf<typeof fetchStatus>;

/** State of reading stored data. Unlike `fetchStatus`, it starts at 1. */
export const cacheRestoreState = Object.freeze({
  NOT_RESTORED: 1,
  RESTORING: 2,
  RESTORED: 3,
  RESTORE_FAILED: 4,
} as const);
export type CacheRestoreState = ValueOf<typeof cacheRestoreState>;
