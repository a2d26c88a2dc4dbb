// The values must match `downloadError` in `@/core/enums`.
export const STORAGE_FULL = 0;
export const NO_INTERNET = 1;
/** The file is shorter than the server had announced. */
export const CUT_OFF = 5;
export const OTHERS = 100;

export type TransferFailure = typeof STORAGE_FULL | typeof NO_INTERNET | typeof CUT_OFF | typeof OTHERS;
