import { useEffect, useImperativeHandle, useRef, useState } from "react";
import { StyleSheet } from "react-native";
import Video, { BufferingStrategyType, SelectedVideoTrackType, type VideoRef } from "react-native-video";
import type { VideoProps, VideoTrack } from "./contract";
import { useInterruptions } from "./useInterruptions";
import { useRefusal } from "./useRefusal";
import { useRetries } from "./useRetries";

/**
 * The player buffers several minutes ahead, so that playback continues in a tunnel. Playback starts as soon as one
 * second is buffered. The buffer is part of the app's heap, so it is smaller on phones with little memory.
 */
const bufferConfig = {
  maxHeapAllocationPercent: 0.4,
  minBufferMemoryReservePercent: 0.2,
  minBufferMs: 240_000,
  maxBufferMs: 480_000,
  bufferForPlaybackMs: 1000,
  bufferForPlaybackAfterRebufferMs: 2000,
};

/** Hides the "LIVE" label that the library would show over a live video. */
const noSigns = { hideLiveBadge: true };
const auto = { type: SelectedVideoTrackType.AUTO };

/** Selects a track by its exact height, because the player ignores any other height. */
function choose(tracks: VideoTrack[], height: number, maxHeight: number) {
  const heights = tracks.map((track) => track.height);
  const capped = heights.some((one) => one > maxHeight)
    ? Math.max(...heights.filter((one) => one <= maxHeight))
    : 0;
  const value = heights.includes(height) && height <= maxHeight ? height : capped;
  return value > 0 ? { type: SelectedVideoTrackType.RESOLUTION, value } : auto;
}

const isStored = (uri: string) => uri.startsWith("file://");
const sourceOf = (uri: string, seconds = 0) => ({
  uri,
  startPosition: seconds ? Math.round(seconds * 1000) : undefined,
  // `.lds` files are DASH manifests, like `.mpd` files, but the player doesn't know their extension.
  type: uri.endsWith(".lds") ? "mpd" : undefined,
  minLoadRetryCount: isStored(uri) ? 1 : 30,
  bufferConfig,
});

/** Temporary errors: the network is lost, or another app uses the decoder. Only these errors are retried. */
const passing = /ERROR_CODE_(IO_NETWORK|IO_UNSPECIFIED|DECODING_RESOURCES)/;

/** The player reports unknown times as large negative numbers. */
const known = (seconds: number) => Math.max(0, seconds);

/** Calls `onChange` when the value has changed, but not for the first value. */
function useChange<Value>(value: Value, onChange: () => void): void {
  const last = useRef(value);
  useEffect(() => {
    if (last.current === value) return;
    last.current = value;
    onChange();
  });
}

/**
 * React Native applies changed props only while the app is in the foreground. So everything that a lock screen or a
 * headset can change goes through the player's imperative methods.
 */
function useCalls({ uri, isPlaying }: VideoProps) {
  const video = useRef<VideoRef>(null);
  const [source] = useState(() => sourceOf(uri));
  // The player ignores a source that it already has, so the source is removed between two sounds.
  useChange(uri, () => video.current?.setSource(uri ? sourceOf(uri) : undefined));
  useChange(isPlaying, () => (isPlaying ? video.current?.resume() : video.current?.pause()));
  return { video, source };
}

export function NativePlayer(props: VideoProps) {
  const { ref, isPlaying, rate = 1, height = 0, maxHeight = Number.POSITIVE_INFINITY, fit } = props;
  const { poster, isAudioOnly = false, playsInBackground = false } = props;
  const { uri, onLoad, onProgress, onBuffer, onBandwidth, onEnd, onError } = props;
  const { video, source } = useCalls(props);
  const [tracks, setTracks] = useState<VideoTrack[]>([]);
  const interruptions = useInterruptions(props, () => video.current?.resume());
  const retries = useRetries(uri, isStored(uri) ? 1 : 10, (seconds) => {
    video.current?.setSource(undefined);
    video.current?.setSource(sourceOf(uri, seconds));
  });
  useRefusal(props, retries.hasBegun);
  useImperativeHandle(ref, () => ({
    seek: (seconds) => {
      retries.isAt(seconds);
      video.current?.seek(seconds);
    },
  }));
  return (
    <Video
      ref={video}
      style={StyleSheet.absoluteFill}
      source={source}
      poster={poster ? { source: { uri: poster }, resizeMode: "contain" } : undefined}
      playInBackground={playsInBackground}
      playWhenInactive={playsInBackground}
      ignoreSilentSwitch="ignore"
      disableFocus={false}
      paused={!isPlaying}
      rate={rate}
      controls={false}
      controlsStyles={noSigns}
      resizeMode={fit}
      selectedVideoTrack={isAudioOnly ? undefined : choose(tracks, height, maxHeight)}
      progressUpdateInterval={500}
      reportBandwidth
      bufferingStrategy={BufferingStrategyType.DEPENDING_ON_MEMORY}
      {...interruptions}
      onLoad={({ duration, videoTracks }) => {
        const found = videoTracks.map((track) => ({
          height: track.height ?? 0,
          bitrate: track.bitrate ?? 0,
        }));
        setTracks(found);
        if (retries.begins())
          onLoad?.({ duration: known(duration), tracks: found.filter((track) => track.height <= maxHeight) });
      }}
      onProgress={({ currentTime, playableDuration, seekableDuration }) => {
        retries.isAt(currentTime);
        onProgress?.({
          currentTime: known(currentTime),
          playableDuration: known(playableDuration),
          seekableDuration: known(seekableDuration),
        });
      }}
      onBuffer={({ isBuffering }) => {
        retries.isWaiting(isBuffering);
        onBuffer?.(isBuffering);
      }}
      onBandwidthUpdate={({ bitrate }) => {
        retries.hears();
        onBandwidth?.(bitrate);
      }}
      onEnd={onEnd}
      onError={({ error: { errorString = "", errorException = "", errorStackTrace = "" } }) => {
        // This error means that a live video was paused for too long. The player has already skipped to the live
        // position.
        if (errorString.endsWith("ERROR_CODE_BEHIND_LIVE_WINDOW")) return;
        if (passing.test(errorString) && retries.isWorthIt()) return;
        // The exception itself only says "Source error". Its causes are in the stack trace.
        const causes = errorStackTrace.match(/^Caused by: .*$/gm) ?? [];
        onError?.({
          errorString,
          errorException: [errorException, ...causes].join("\n"),
          errorStackTrace,
        });
      }}
    />
  );
}
