import type { RequestFailure } from "@/core/app-state";
import type { Action } from "@/core/store";

/** The three actions of one request; the answer goes out as `data`. */
export const family = (start: string, success: string, failure: string, more?: object) => ({
  start: { type: start },
  succeed: (data: unknown): Action => ({ type: success, data, ...more }),
  fail: (error: RequestFailure): Action => ({ type: failure, error }),
});
