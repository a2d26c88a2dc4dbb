// Error codes of failed transfers. They are the same as in `downloadError` in `@/core/enums`, for which the app has
// error messages.
export const STORAGE_FULL = 0;
export const NO_INTERNET = 1;
/** The file is shorter than the server had announced. */
export const CUT_OFF = 5;
export const OTHERS = 100;

export type TransferFailure = typeof STORAGE_FULL | typeof NO_INTERNET | typeof CUT_OFF | typeof OTHERS;
