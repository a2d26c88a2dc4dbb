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

/** What the lock screen and the notifications show while something plays. */
export interface NowPlaying {
  show(playing: Playing): void;
  /** With `isNextExpected` it stays for a moment, in the background until then, so that the next sound takes its place. */
  hide(isNextExpected?: boolean): void;
  /** Returns the way to unsubscribe. */
  subscribe(listener: (command: PlayCommand) => void): () => void;
}
