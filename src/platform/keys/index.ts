import type { Keys } from "./contract";

/** On phones, the system already presses the focused element when the learner uses a keyboard. */
export const keys: Keys = { supplyPresses: () => undefined };
