/** What a finger feels. A device that can't do it stays still. */
export interface Haptics {
  /** The light tick of a key. */
  tick(): void;
  /** One short vibration, to be noticed without a look at the screen. */
  vibrate(): void;
}
