import type { Haptics } from "./contract";

const SHORT = 200;

/** A browser can vibrate, at most, which is far too much for a tick. */
export const haptics: Haptics = {
  tick: () => undefined,
  vibrate: () => void navigator.vibrate?.(SHORT),
};
