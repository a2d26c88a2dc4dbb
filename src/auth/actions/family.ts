import type { RequestFailure } from "@/core/app-state";
import type { ActionType } from "@/core/store";

/** The three actions of one request; the answer goes out as `data`. */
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
