import type { Ref } from "react";

export interface VideoTrack {
  height: number;
  bitrate: number;
}

/** A playback error in the format of the Android player. Errors in browsers are converted to it. */
export interface VideoFault {
  errorString: string;
  errorException: string;
  errorStackTrace: string;
}

export interface VideoHandle {
  seek(seconds: number): void;
}

export interface VideoProps {
  ref?: Ref<VideoHandle>;
  uri: string;
  isPlaying: boolean;
  rate?: number;
  /** One of the heights that `onLoad` reports; 0 lets the player choose. */
  height?: number;
  /** Tracks with a greater height are never used or reported. */
  maxHeight?: number;
  fit?: "contain" | "cover" | "stretch";
  /** Address of a picture that is shown until the first frame is ready. */
  poster?: string;
  isAudioOnly?: boolean;
  isLive?: boolean;
  /** Whether the sound continues when the app goes to the background. */
  playsInBackground?: boolean;
  /** The duration is 0 if it is unknown. */
  onLoad?(media: { duration: number; tracks: VideoTrack[] }): void;
  /** All times are in seconds. Called twice a second during playback. */
  onProgress?(progress: { currentTime: number; playableDuration: number; seekableDuration: number }): void;
  onBuffer?(isBuffering: boolean): void;
  /** The rate is in bits per second. */
  onBandwidth?(rate: number): void;
  /** Called with false when the system interrupts playback, such as for a call, and with true when it may resume. */
  onInterruption?(isPlaying: boolean): void;
  onEnd?(): void;
  onError?(fault: VideoFault): void;
}
