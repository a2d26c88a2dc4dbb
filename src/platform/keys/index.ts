import type { Keys } from "./contract";

/** Phones press the focused element by themselves. */
export const keys: Keys = { supplyPresses: () => undefined };
