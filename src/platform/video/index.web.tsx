import { type ReactNode, useEffect, useImperativeHandle, useRef, useState } from "react";
import type shaka from "shaka-player/dist/shaka-player.compiled-es2021";
import { files, toPath } from "../files";
import type { VideoProps } from "./contract";
import { describeFault, isOffline } from "./faults.web";
import { readStoredFiles } from "./storedFiles.web";

export type { VideoFault, VideoHandle, VideoProps } from "./contract";

/**
 * In browsers, this component only renders its children. Browsers can start a new player in the background, so the
 * audio player needn't stay mounted between two lessons.
 */
export const SoundStage = ({ children }: { children: ReactNode }) => children;

const TICK = 500;
const RECOVERABLE = 1;
const fits = { contain: "contain", cover: "cover", stretch: "fill" } as const;
const seek = (video: HTMLVideoElement, seconds: number) => {
  video.currentTime = seconds;
};
/**
 * Resolves once the video element has its metadata. A seek before that would be lost, because the player seeks to its
 * own start position when the metadata arrives.
 */
const untilSeekable = (video: HTMLVideoElement) =>
  new Promise<void>((resolve) => {
    if (video.readyState > 0) resolve();
    else video.addEventListener("loadedmetadata", () => resolve(), { once: true });
  });
/** Key in `localStorage`. It is set when a video has loaded the player's library in this browser. */
const PLAYED = "films";
async function loadShaka() {
  const library = await import("shaka-player/dist/shaka-player.compiled-es2021");
  try {
    localStorage.setItem(PLAYED, "played");
  } catch {
    // The browser's storage is full. On the next visit, the player is only loaded when a video opens.
  }
  return library;
}
/**
 * Returns the address and, for stored videos, the MIME type, which the player can't always tell from the file
 * name. MP4 files get a blob URL, because the browser itself loads them, and it can't load "file://" URLs.
 */
async function sourceOf(uri: string): Promise<[address: string, type: string | null]> {
  if (!uri.startsWith("file://")) return [uri, null];
  if (/\.(lds|mpd)$/.test(uri)) return [uri, "application/dash+xml"];
  return [await files.getAddress(toPath(uri) ?? ""), "video/mp4"];
}

/**
 * Loads the player in advance, so that the first video starts immediately. This only happens if a video was played in
 * this browser before, so that learners who only read never load the player.
 */
export function prepareVideo(): void {
  if (localStorage.getItem(PLAYED)) loadShaka().catch(() => undefined);
}

/** Returns the tracks up to a height, from the lowest to the highest bandwidth. */
const tracksOf = (player: shaka.Player, maxHeight: number) =>
  player
    .getVideoTracks()
    .filter((track) => (track.height ?? 0) <= maxHeight)
    .sort((one, other) => one.bandwidth - other.bandwidth);

function setHeight(player: shaka.Player, video: HTMLVideoElement, height: number, maxHeight: number) {
  const tracks = tracksOf(player, maxHeight);
  const chosen = tracks.find((track) => track.height === height);
  // This function selects the track itself, because the player would keep the old track for some more segments.
  const { estimatedBandwidth } = player.getStats();
  const next = chosen ?? tracks.filter((track) => track.bandwidth < estimatedBandwidth).at(-1) ?? tracks[0];
  player.configure({ abr: { enabled: false } });
  if (next && !next.active) {
    // Without this seek, the old track stays visible until the next key frame.
    const jump = (event: { contentType?: string }) => {
      if (event.contentType !== "video") return;
      player.removeEventListener("segmentappended", jump as EventListener);
      seek(video, video.currentTime);
    };
    player.addEventListener("segmentappended", jump as EventListener);
    player.selectVideoTrack(next, true);
  }
  player.configure({ abr: { enabled: !chosen, restrictions: { maxHeight } } });
}

export function VideoPlayer(props: VideoProps) {
  const { ref, uri, isPlaying, rate = 1, height = 0, maxHeight = Number.POSITIVE_INFINITY, fit } = props;
  const video = useRef<HTMLVideoElement>(null);
  const latest = useRef(props);
  useEffect(() => {
    latest.current = props;
  });
  const closing = useRef<Promise<unknown>>(undefined);
  const [player, setPlayer] = useState<shaka.Player>();
  useImperativeHandle(ref, () => ({
    seek: (seconds) => video.current && seek(video.current, seconds),
  }));

  useEffect(() => {
    let isOver = false;
    let hasFailed = false;
    let own: shaka.Player | undefined;
    let release = () => {};
    // For a file that can't be loaded, the player sends two errors, of which only the first is reported.
    // Errors from which the player recovers aren't reported. If the network was lost, the player retries
    // until it is back.
    const fail = async (error: unknown = {}) => {
      const isMended = (error as shaka.util.Error).severity === RECOVERABLE;
      if (hasFailed || isMended || (isOffline(error) && own?.retryStreaming(1))) return;
      hasFailed = true;
      const fault = await describeFault(error, uri);
      if (!isOver) latest.current.onError?.(fault);
    };
    const open = async () => {
      const { default: library } = await loadShaka();
      // The previous player releases the video element only after a moment.
      await closing.current;
      if (isOver || !video.current) return;
      readStoredFiles(library);
      own = new library.Player();
      // A player still sends events while it is being destroyed.
      const listen = (name: string, tell: (event: { detail: unknown; buffering: boolean }) => void) =>
        own?.addEventListener(name, (event) => isOver || tell(event as never));
      listen("error", ({ detail }) => fail(detail));
      listen("buffering", ({ buffering }) => latest.current.onBuffer?.(buffering));
      listen("downloadcompleted", () => {
        const { estimatedBandwidth } = own?.getStats() ?? {};
        if (estimatedBandwidth) latest.current.onBandwidth?.(estimatedBandwidth);
      });
      const { maxHeight: limit = Number.POSITIVE_INFINITY } = latest.current;
      own.configure({
        abr: { restrictions: { maxHeight: limit } },
        streaming: { processSrcEqualMetadata: false },
      });
      await own.attach(video.current);
      const [address, type] = await sourceOf(uri);
      if (address !== uri) release = () => URL.revokeObjectURL(address);
      await own.load(address, null, type);
      await untilSeekable(video.current);
      if (isOver) return;
      const tracks = tracksOf(own, limit).map((track) => ({
        height: track.height ?? 0,
        bitrate: track.bandwidth,
      }));
      latest.current.onLoad?.({ duration: video.current.duration, tracks });
      setPlayer(own);
    };
    open().catch(fail);
    return () => {
      isOver = true;
      setPlayer(undefined);
      closing.current = own?.destroy().finally(release);
    };
  }, [uri]);

  // The player starts with a track of its own choice. `setHeight` isn't called until a height is selected, because it
  // could discard the data that is already loaded.
  const hasChosen = useRef(false);
  useEffect(() => {
    if (!player || !video.current || !(height || hasChosen.current)) return;
    hasChosen.current = true;
    setHeight(player, video.current, height, maxHeight);
  }, [player, height, maxHeight]);

  useEffect(() => {
    const element = video.current;
    if (!player || !element) return;
    element.playbackRate = rate;
    if (!isPlaying) return element.pause();
    element.play().catch(() => undefined);
    const endOf = (ranges: TimeRanges) => (ranges.length ? ranges.end(ranges.length - 1) : 0);
    // While the video is buffering, no progress is reported, as on phones.
    const isRunning = () => !element.paused && element.readyState >= element.HAVE_FUTURE_DATA;
    const tell = () =>
      isRunning() &&
      latest.current.onProgress?.({
        currentTime: element.currentTime,
        playableDuration: endOf(element.buffered),
        seekableDuration: endOf(element.seekable),
      });
    const timer = setInterval(tell, TICK);
    return () => clearInterval(timer);
  }, [player, isPlaying, rate]);

  return (
    // biome-ignore lint/a11y/useMediaCaption: lessons have no captions
    <video
      ref={video}
      playsInline
      poster={props.poster}
      style={{ position: "absolute", width: "100%", height: "100%", objectFit: fits[fit ?? "contain"] }}
      onEnded={() => props.onEnd?.()}
    />
  );
}
