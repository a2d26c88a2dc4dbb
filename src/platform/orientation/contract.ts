export type OrientationName = "portrait" | "landscape";

/** The requested orientation. "any" follows the phone's own setting. */
export type OrientationLock = OrientationName | "any";

/**
 * Orientation of the app. In landscape, a player fills the screen. A wide window only counts as landscape if the
 * learner has rotated the device or requested landscape. The window on a desktop computer is always wide, and must
 * still show the whole page.
 */
export interface Orientation {
  lock(to: OrientationLock): Promise<void>;
  get(): OrientationName;
  /** Returns a function to unsubscribe. */
  subscribe(listener: () => void): () => void;
}
