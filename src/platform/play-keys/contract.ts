export type PlayKey = "toggle" | "back" | "forward";

/** Key presses that control a player, even if another element of the page has the focus. */
export interface PlayKeys {
  /** The listener returns true if it has handled the key press. */
  subscribe(listener: (key: PlayKey) => boolean): () => void;
}
