import type { Splash } from "./contract";

/** A browser starts without such a picture. */
export const splash: Splash = { keep: () => undefined, hide: () => undefined };
