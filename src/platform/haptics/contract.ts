/** Haptic feedback. The methods do nothing on devices that don't support it. */
export interface Haptics {
  /** A light tick, as for a key press. */
  tick(): void;
  /** One short vibration, which learners notice without looking at the screen. */
  vibrate(): void;
}
