export interface Playing {
  title: string;
  artist: string;
  artwork?: string;
  isPlaying: boolean;
  /** In seconds. */
  duration: number;
  position: number;
  rate: number;
}

export type PlayCommand = "play" | "pause" | "next" | "previous";

/** The media controls on the lock screen and in the notifications. */
export interface NowPlaying {
  show(playing: Playing): void;
  /**
   * If `isNextExpected` is true, the controls stay visible for a moment, so that the next sound can use them. While the
   * app is in the background, they stay visible until it returns to the foreground.
   */
  hide(isNextExpected?: boolean): void;
  /** Returns a function to unsubscribe. */
  subscribe(listener: (command: PlayCommand) => void): () => void;
}
