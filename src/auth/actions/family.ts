import type { RequestFailure } from "@/core/app-state";
import type { ActionType } from "@/core/store";

/**
 * Creates the start, success and failure action of a request. The success action has the response in `data`.
 */
export const family = <
  Start extends ActionType,
  Success extends ActionType,
  Failure extends ActionType,
  More extends object,
>(
  start: Start,
  success: Success,
  failure: Failure,
  more?: More,
) => ({
  start: { type: start },
  succeed: <Data>(data: Data) => ({ type: success, data, ...more }),
  fail: (error: RequestFailure) => ({ type: failure, error }),
});
