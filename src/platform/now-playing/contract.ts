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
   * With `isNextExpected`, the controls stay for a moment, so that the next sound can take them over. In the background
   * they stay until the app returns to the foreground.
   */
  hide(isNextExpected?: boolean): void;
  /** Returns a function to unsubscribe. */
  subscribe(listener: (command: PlayCommand) => void): () => void;
}
