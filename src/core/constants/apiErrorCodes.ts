/**
 * The `errorCode` values that the app handles in a special way. `errorCode` can also be any other HTTP status. Codes
 * from 600 up are defined by the app.
 */
export const apiErrorCodes = Object.freeze({
  UNAUTHORIZED: 401,
  FORBIDDEN: 403,
  NOT_FOUND: 404,
  INVALID_PARAMS: 412,
  SERVER_ERROR: 500,
  API_TIMEOUT: 600, // cancelled by its timeout, or no response
  JS_ERROR: 601, // the response could not be processed
  UNKNOWN_ERROR: 602, // also for errors without a code
  THROTTLED: 603, // not sent: an equal request is pending, or too many were sent in a minute
  INVALID_DATA: 604, // the response lacks data that the caller needs
} as const);
