export type OrientationName = "portrait" | "landscape";

export interface Orientation {
  /** "any" lets the phone's own setting decide. */
  lock(to: OrientationName | "any"): Promise<void>;
  get(): Promise<OrientationName>;
  /** Returns the way to unsubscribe. */
  subscribe(listener: (orientation: OrientationName) => void): () => void;
}
