import { useEffect, useImperativeHandle, useRef, useState } from "react";
import { StyleSheet } from "react-native";
import Video, { SelectedVideoTrackType, type VideoRef } from "react-native-video";
import type { VideoProps, VideoTrack } from "./contract";

/** Minutes ahead, so that a lesson survives a tunnel; it begins after a second of it. */
const bufferConfig = {
  minBufferMs: 240_000,
  maxBufferMs: 480_000,
  bufferForPlaybackMs: 1000,
  bufferForPlaybackAfterRebufferMs: 2000,
};

const auto = { type: SelectedVideoTrackType.AUTO };

/** The player takes an exact height; one that no track has would mean no choice at all. */
function choose(tracks: VideoTrack[], height: number, maxHeight: number) {
  const heights = tracks.map((track) => track.height);
  const capped = heights.some((one) => one > maxHeight)
    ? Math.max(...heights.filter((one) => one <= maxHeight))
    : 0;
  const value = heights.includes(height) && height <= maxHeight ? height : capped;
  return value > 0 ? { type: SelectedVideoTrackType.RESOLUTION, value } : auto;
}

const sourceOf = (uri: string) => ({
  uri,
  // The name of such a manifest doesn't say what it is.
  type: uri.endsWith(".lds") ? "mpd" : undefined,
  minLoadRetryCount: uri.startsWith("file://") ? 1 : 5,
  bufferConfig,
});

/** Runs when the value has become another one, not for the first. */
function useChange<Value>(value: Value, onChange: () => void): void {
  const last = useRef(value);
  useEffect(() => {
    if (last.current === value) return;
    last.current = value;
    onChange();
  });
}

/**
 * What changes on a view is drawn only while the app is in front. So all that a lock screen or a headset can ask for
 * goes by the player's own calls.
 */
function useCalls({ uri, isPlaying }: VideoProps) {
  const video = useRef<VideoRef>(null);
  const [source] = useState(() => sourceOf(uri));
  // Without an address the player lets go of what it has, and loads even the same sound anew.
  useChange(uri, () => video.current?.setSource(uri ? sourceOf(uri) : undefined));
  useChange(isPlaying, () => (isPlaying ? video.current?.resume() : video.current?.pause()));
  return { video, source };
}

export function NativePlayer(props: VideoProps) {
  const { ref, isPlaying, rate = 1, height = 0, maxHeight = Number.POSITIVE_INFINITY, fit } = props;
  const { poster, isAudioOnly = false, playsInBackground = false } = props;
  const { onLoad, onProgress, onBuffer, onBandwidth, onEnd, onError } = props;
  const { video, source } = useCalls(props);
  const [tracks, setTracks] = useState<VideoTrack[]>([]);
  useImperativeHandle(ref, () => ({ seek: (seconds) => video.current?.seek(seconds) }));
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
      resizeMode={fit}
      selectedVideoTrack={isAudioOnly ? undefined : choose(tracks, height, maxHeight)}
      progressUpdateInterval={500}
      reportBandwidth
      onLoad={({ duration, videoTracks }) => {
        const found = videoTracks.map((track) => ({
          height: track.height ?? 0,
          bitrate: track.bitrate ?? 0,
        }));
        setTracks(found);
        onLoad?.({ duration, tracks: found.filter((track) => track.height <= maxHeight) });
      }}
      onProgress={onProgress}
      onBuffer={({ isBuffering }) => onBuffer?.(isBuffering)}
      onBandwidthUpdate={({ bitrate }) => onBandwidth?.(bitrate)}
      onEnd={onEnd}
      onError={({ error: { errorString = "", errorException = "", errorStackTrace = "" } }) => {
        // The exception itself says no more than "Source error"; what was behind it stands in the trace.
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
