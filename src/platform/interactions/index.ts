/*
 * Hands tasks to the runtime's own idle callbacks, so there is nothing to supply.
 */
import type { Interactions } from "./contract";

const CEILING_MS = 1000;

export const interactions: Interactions = {
  runAfter: (task) => {
    const handle = requestIdleCallback(task, { timeout: CEILING_MS });
    return () => cancelIdleCallback(handle);
  },
  supplyIdleTime: () => undefined,
};
