import type { PlayKeys } from "./contract";

/** Phones send key presses only to the focused element, so the listeners are never called. */
export const playKeys: PlayKeys = { subscribe: () => () => undefined };
