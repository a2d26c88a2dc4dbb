import type { PlayKeys } from "./contract";

/** Phones send key presses only to the focused element. */
export const playKeys: PlayKeys = { subscribe: () => () => undefined };
