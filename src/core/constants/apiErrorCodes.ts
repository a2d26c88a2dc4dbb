/** The `errorCode` values the app names. Any HTTP status can arrive; codes from 600 are the app's own. */
export const apiErrorCodes = Object.freeze({
  UNAUTHORIZED: 401,
  FORBIDDEN: 403,
  NOT_FOUND: 404,
  INVALID_PARAMS: 412,
  SERVER_ERROR: 500,
  API_TIMEOUT: 600, // cancelled by its timeout, or no response
  JS_ERROR: 601, // the response could not be processed
  UNKNOWN_ERROR: 602, // also stands in for a missing code
  THROTTLED: 603, // refused before sending: a duplicate, or too many in a minute
  INVALID_DATA: 604, // the response lacked a record that the caller needs
} as const);
