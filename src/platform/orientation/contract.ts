export type OrientationName = "portrait" | "landscape";

/** The requested orientation. "any" follows the phone's own setting. */
export type OrientationLock = OrientationName | "any";

/**
 * In landscape, a player fills the screen. A wide window only counts as landscape if the learner has rotated
 * the device or requested landscape, because the window of a desktop computer is always wide.
 */
export interface Orientation {
  lock(to: OrientationLock): Promise<void>;
  get(): OrientationName;
  subscribe(listener: () => void): () => void;
}
