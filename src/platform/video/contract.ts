import type { Ref } from "react";

export interface VideoTrack {
  height: number;
  bitrate: number;
}

/** What went wrong, in the words of the phone's player. */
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
  /** One of the heights that `onLoad` names; 0 leaves the choice to the player. */
  height?: number;
  /** Pictures above it are not there for this player. */
  maxHeight?: number;
  fit?: "contain" | "cover" | "stretch";
  /** Shown until the first picture is there. */
  poster?: string;
  /** A sound without a picture. */
  isAudioOnly?: boolean;
  /** It is being broadcast now. */
  isLive?: boolean;
  /** Sound goes on while the app is not in front. */
  playsInBackground?: boolean;
  /** A duration that isn't known is 0. */
  onLoad?(media: { duration: number; tracks: VideoTrack[] }): void;
  /** In seconds, twice a second while it plays. */
  onProgress?(progress: { currentTime: number; playableDuration: number; seekableDuration: number }): void;
  onBuffer?(isBuffering: boolean): void;
  /** In bits a second. */
  onBandwidth?(rate: number): void;
  /** The phone wants it silent, as during a call, or lets it go on. */
  onInterruption?(isPlaying: boolean): void;
  onEnd?(): void;
  onError?(fault: VideoFault): void;
}
