/*
 * Runs tasks in the browser's idle time, and installs a timer-based replacement where
 * `requestIdleCallback` is missing. `runAfter` installs it too, so it doesn't depend on an earlier
 * call.
 */
import type { Interactions } from "./contract";

const CEILING_MS = 1000;
const SLICE_MS = 50;

function supplyIdleTime(): void {
  if (typeof requestIdleCallback === "function") return;
  const request = (task: IdleRequestCallback) =>
    setTimeout(() => {
      // The task is offered 50 ms: when 20 have passed, `timeRemaining` returns 30.
      const end = Date.now() + SLICE_MS;
      task({ didTimeout: false, timeRemaining: () => Math.max(0, end - Date.now()) });
    });
  // The handles are timer IDs, so `clearTimeout` can cancel them.
  Object.assign(globalThis, { requestIdleCallback: request, cancelIdleCallback: clearTimeout });
}

export const interactions: Interactions = {
  runAfter: (task) => {
    supplyIdleTime();
    const handle = requestIdleCallback(task, { timeout: CEILING_MS });
    return () => cancelIdleCallback(handle);
  },
  supplyIdleTime,
};
