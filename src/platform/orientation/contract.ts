export type OrientationName = "portrait" | "landscape";

/** What may be asked of the window; "any" lets the phone's own setting decide. */
export type OrientationLock = OrientationName | "any";

/**
 * How the app is held. A wide window lies on its side, and what is played has it to itself, only where somebody has turned
 * it, or has asked for that: one on a desk is as wide as ever, and its pages need all that they show.
 */
export interface Orientation {
  lock(to: OrientationLock): Promise<void>;
  get(): OrientationName;
  /** Returns the way to unsubscribe. */
  subscribe(listener: () => void): () => void;
}
