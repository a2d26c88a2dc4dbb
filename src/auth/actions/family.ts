import type { Action } from "@/core/store";
import type { Failure } from "./run";

/** The three actions of one request; the answer goes out as `data`. */
export const family = (start: string, success: string, failure: string, more?: object) => ({
  start: { type: start },
  succeed: (data: unknown): Action => ({ type: success, data, ...more }),
  fail: (error: Failure): Action => ({ type: failure, error }),
});
