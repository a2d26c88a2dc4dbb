import type { Haptics } from "./contract";

const SHORT = 200;

/** Browsers only support vibrations, which are too strong for a tick. */
export const haptics: Haptics = {
  tick: () => undefined,
  vibrate: () => void navigator.vibrate?.(SHORT),
};
