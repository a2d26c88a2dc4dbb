import { type ReactNode, useEffect, useImperativeHandle, useRef, useState } from "react";
import type shaka from "shaka-player/dist/shaka-player.compiled-es2021";
import { files, toPath } from "../files";
import type { VideoProps } from "./contract";
import { describeFault, isOffline } from "./faults.web";
import { readStoredFiles } from "./storedFiles.web";

export type { VideoFault, VideoHandle, VideoProps } from "./contract";

/** A browser opens players in the background, too. */
export const SoundStage = ({ children }: { children: ReactNode }) => children;

const TICK = 500;
const RECOVERABLE = 1;
const fits = { contain: "contain", cover: "cover", stretch: "fill" } as const;
const seek = (video: HTMLVideoElement, seconds: number) => {
  video.currentTime = seconds;
};
/** The player goes to its own start once the element knows the film: a jump before that would be lost. */
const untilSeekable = (video: HTMLVideoElement) =>
  new Promise<void>((resolve) => {
    if (video.readyState > 0) resolve();
    else video.addEventListener("loadedmetadata", () => resolve(), { once: true });
  });
/** Kept once a film was played here. */
const PLAYED = "films";
async function loadShaka() {
  const library = await import("shaka-player/dist/shaka-player.compiled-es2021");
  try {
    localStorage.setItem(PLAYED, "played");
  } catch {
    // The store is full: the next film begins a moment later.
  }
  return library;
}
/** Manifests of the device don't all have a name that says so. A film in one file is played by the element itself. */
async function sourceOf(uri: string): Promise<[address: string, type: string | null]> {
  if (!uri.startsWith("file://")) return [uri, null];
  if (/\.(lds|mpd)$/.test(uri)) return [uri, "application/dash+xml"];
  return [await files.getAddress(toPath(uri) ?? ""), "video/mp4"];
}

/**
 * Gets ready what plays films, so that the first one begins as soon as it is asked for. The browser has it from the last
 * one: who opens a course only to read never loads it.
 */
export function prepareVideo(): void {
  if (localStorage.getItem(PLAYED)) loadShaka().catch(() => undefined);
}

/** Those up to a height, from the lowest to the highest. */
const tracksOf = (player: shaka.Player, maxHeight: number) =>
  player
    .getVideoTracks()
    .filter((track) => (track.height ?? 0) <= maxHeight)
    .sort((one, other) => one.bandwidth - other.bandwidth);

function setHeight(player: shaka.Player, video: HTMLVideoElement, height: number, maxHeight: number) {
  const tracks = tracksOf(player, maxHeight);
  const chosen = tracks.find((track) => track.height === height);
  // Left to itself, the player thinks about it only after a few more pieces.
  const { estimatedBandwidth } = player.getStats();
  const next = chosen ?? tracks.filter((track) => track.bandwidth < estimatedBandwidth).at(-1) ?? tracks[0];
  player.configure({ abr: { enabled: false } });
  if (next && !next.active) {
    // Without a jump the old picture stays until the next key frame.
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
    // A file that can't be loaded is reported twice. What the player mends by itself is no fault, nor is a network that
    // went away: the player asks again until it is back.
    const fail = async (error: unknown = {}) => {
      const isMended = (error as shaka.util.Error).severity === RECOVERABLE;
      if (hasFailed || isMended || (isOffline(error) && own?.retryStreaming(1))) return;
      hasFailed = true;
      const fault = await describeFault(error, uri);
      if (!isOver) latest.current.onError?.(fault);
    };
    const open = async () => {
      const { default: library } = await loadShaka();
      // The one before lets go of the element only after a moment.
      await closing.current;
      if (isOver || !video.current) return;
      readStoredFiles(library);
      own = new library.Player();
      // A player still sends events while it closes.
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

  // The player begins with a height of its own choice: choosing again would throw away what it has loaded.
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
    // While a film waits for more of it, its time stands still, as on the phone.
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
