import type { Keys } from "./contract";

/** A phone presses whatever has the focus. */
export const keys: Keys = { supplyPresses: () => undefined };
