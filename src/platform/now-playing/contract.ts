export interface Playing {
  title: string;
  artist: string;
  artwork?: string;
  isPlaying: boolean;
  /** `duration` and `position` are in seconds. */
  duration: number;
  position: number;
  rate: number;
}

export type PlayCommand = "play" | "pause" | "next" | "previous";

/** The media controls on the lock screen and in the notifications. */
export interface NowPlaying {
  show(playing: Playing): void;
  /**
   * If `isNextExpected` is true, the controls stay for two more seconds, so that the next sound can use them.
   * If the app is in the background, they stay until it returns to the foreground.
   */
  hide(isNextExpected?: boolean): void;
  subscribe(listener: (command: PlayCommand) => void): () => void;
}
