import type { PlayKeys } from "./contract";

/** A phone hands the keys of a keyboard to what has the focus alone. */
export const playKeys: PlayKeys = { subscribe: () => () => undefined };
