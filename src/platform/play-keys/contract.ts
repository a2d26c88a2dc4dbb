export type PlayKey = "toggle" | "back" | "forward";

/** What a keyboard tells a player, wherever on its page the focus is. */
export interface PlayKeys {
  /** A listener that has a use for the key answers true. Returns the way to unsubscribe. */
  subscribe(listener: (key: PlayKey) => boolean): () => void;
}
