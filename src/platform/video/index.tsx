import { useImperativeHandle, useRef, useState } from "react";
import { StyleSheet } from "react-native";
import Video, { SelectedVideoTrackType, type VideoRef } from "react-native-video";
import type { VideoProps, VideoTrack } from "./contract";

export type { VideoFault, VideoHandle, VideoProps, VideoTrack } from "./contract";

/** Minutes ahead, so that a lesson survives a tunnel; it begins after a second of it. */
const bufferConfig = {
  minBufferMs: 240_000,
  maxBufferMs: 480_000,
  bufferForPlaybackMs: 1000,
  bufferForPlaybackAfterRebufferMs: 2000,
};

const auto = { type: SelectedVideoTrackType.AUTO };

/** The phone's player is part of the app. */
export const prepareVideo = (): void => undefined;

/** The player takes an exact height; one that no track has would mean no choice at all. */
function choose(tracks: VideoTrack[], height: number, maxHeight: number) {
  const heights = tracks.map((track) => track.height);
  const capped = heights.some((one) => one > maxHeight)
    ? Math.max(...heights.filter((one) => one <= maxHeight))
    : 0;
  const value = heights.includes(height) && height <= maxHeight ? height : capped;
  return value > 0 ? { type: SelectedVideoTrackType.RESOLUTION, value } : auto;
}

export function VideoPlayer(props: VideoProps) {
  const { ref, uri, isPlaying, rate = 1, height = 0, maxHeight = Number.POSITIVE_INFINITY, fit } = props;
  const { poster, isAudioOnly = false, playsInBackground = false } = props;
  const { onLoad, onProgress, onBuffer, onBandwidth, onEnd, onError } = props;
  const video = useRef<VideoRef>(null);
  const [tracks, setTracks] = useState<VideoTrack[]>([]);
  useImperativeHandle(ref, () => ({ seek: (seconds) => video.current?.seek(seconds) }));
  return (
    <Video
      ref={video}
      style={StyleSheet.absoluteFill}
      source={{
        uri,
        // The name of such a manifest doesn't say what it is.
        type: uri.endsWith(".lds") ? "mpd" : undefined,
        minLoadRetryCount: uri.startsWith("file://") ? 1 : 5,
        bufferConfig,
      }}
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
