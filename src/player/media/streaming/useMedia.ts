/*
 * Connects one slide in the store with the native player. Play state, rate, height and fit flow
 * from the store into the returned props, and the player's events come back as dispatched actions
 * and logged events. Two timers watch for a stalled download: one reports a bandwidth of 0, the
 * other ends in an error. `hasStarted` is shared by the handlers and separates the time before the
 * first real position from playback.
 */
import { useEffect, useRef, useState } from "react";
import { mediaType } from "@/core/enums";
import { KvoLogger, redact, withoutQuery } from "@/core/log";
import { skipsHighestPictures } from "@/courses";
import type { VideoFault, VideoHandle, VideoProps } from "@/platform/video";
import { setPlaying } from "../../controls";
import {
  addEvent,
  type ErrorDesc,
  errorType,
  eventType,
  isLateReport,
  playerBuffering,
  playerError,
  playerMetaData,
  playerProgress,
  playerRef,
  playerStateChanged,
  updateBandwidthData,
  usePlayerStore,
  useSlideState,
} from "../../core";
import type { ReadySlideProps } from "../../gates";
import { logLinesOf } from "../logLines";
import { kindOfFault } from "./faults";

const LOADING_MS = 15_000;
/**
 * This is 150 minutes, counted from the first buffering event during playback that no progress has
 * followed.
 */
const LONGEST_WAIT_MS = 9_000_000;
/** If the learner left a video this close to its end, the video starts from the beginning the next time. */
const LAST_SECONDS = 60;
/**
 * One below 1080, so that a 1080 track exceeds the limit.
 */
const BEST_HEIGHT_WITHOUT_1080 = 1079;

/** Media types whose URL needs no signature. */
const open: number[] = [
  mediaType.UNENCRYPTED_DASH,
  mediaType.UNENCRYPTED_ADASH,
  mediaType.HLS,
  mediaType.AUDIO_ONLY_HLS,
];

/**
 * Matches the manifest of a downloaded stream that several courses share. Its URL ends in `.mpd`, but the
 * file on the device ends in `.lds`.
 */
const SHARED_MANIFEST = /(\/RARAD_[^/]*)\.mpd$/;

/**
 * Returns the address to play. A file never gets a signature, because a query would become part of
 * its path.
 */
export function playAddressOf({ data, params }: ReadySlideProps): string {
  const { uri, type } = data;
  if (uri.startsWith("file://")) return uri.replace(SHARED_MANIFEST, "$1.lds");
  // Without query parameters the address stays as it is, with no trailing question mark.
  return params.queryparams && !open.includes(type) ? `${uri}?${params.queryparams}` : uri;
}

/** Writes to the log. Signed URLs are redacted, because error messages of the native player may contain them. */
const log = (where: string, line: string) => KvoLogger.info("lplayer: StreamingPlayer", where, redact(line));

/**
 * Offers a timer whose `start` and `stop` stay the same objects across renders, so effects can
 * depend on them. `onEnd` is kept in a ref that is renewed after each render, so the timer calls
 * the latest version.
 */
function useTimer(ms: number, onEnd: () => void) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const end = useRef(onEnd);
  useEffect(() => {
    end.current = onEnd;
  });
  const [actions] = useState(() => ({
    stop: () => {
      clearTimeout(timer.current);
      timer.current = undefined;
    },
    start: () => {
      // A timer that is already running is kept, so repeated starts don't postpone its end. To
      // begin again, call `stop` first.
      timer.current ??= setTimeout(() => {
        timer.current = undefined;
        end.current();
      }, ms);
    },
  }));
  // Stops the timer on unmount, so that it can't report for a slide that is gone.
  useEffect(() => actions.stop, [actions]);
  return actions;
}

interface Media {
  isLive?: boolean;
  sortFault?: typeof kindOfFault;
}

/**
 * Plays the video or audio of a slide. It passes commands from the store to the native player, and events of the
 * player to the store.
 */
export function useMedia(
  props: ReadySlideProps,
  { isLive = false, sortFault = kindOfFault }: Media = {},
): VideoProps {
  const { data, callbacks } = props;
  const { mySlideId } = data;
  const store = usePlayerStore();
  const { dispatch } = store;
  const slide = useSlideState(mySlideId, (one, slider) => ({
    isPlaying: one.state === "playing",
    rate: one.rate,
    height: one.curResolution,
    reset: one.resetPlayerPosition,
    fit: slider.resize_mode,
  }));
  const handle = useRef<VideoHandle>(null);
  // Becomes true at the first progress event with a position above 0 and stays true.
  const hasStarted = useRef(false);
  const [skips1080] = useState(skipsHighestPictures);
  // Reads the store at the time of the call. Handlers need this because values from the last
  // render may be out of date.
  const current = () => store.getState().playerState[mySlideId];

  // Each failure goes through here. The codes are -1 unless `said` brings its own, since it is
  // spread last.
  const fail = (said: ErrorDesc, where: string, kind: string) => {
    const error = { errCode: -1, subErrCode: -1, ...said };
    log(where, logLinesOf(kind, error));
    dispatch(playerError(mySlideId, error, data.uri));
    addEvent(eventType.SLIDE_ERROR, `V${mySlideId}`);
    // Otherwise a timer could still report a bandwidth of 0 or a second error after this one.
    loading.stop();
    longest.stop();
  };
  const loading = useTimer(LOADING_MS, () => updateBandwidthData(0));
  const longest = useTimer(LONGEST_WAIT_MS, () => {
    updateBandwidthData(0);
    const where = "onMaxWaitTimeout";
    const errType = errorType.INTERNET_EXCEPTION;
    const error = { errType, errString: "", funcName: where, exceptionTrace: where };
    fail(error, `${where}()`, "INTERNET_EXCEPTION");
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once for each slide, whose URL doesn't change
  useEffect(() => {
    log("constructor()", `StreamingPlayer - constructor for ${withoutQuery(data.uri)}`);
    addEvent(eventType.SLIDE_VIEWED, `V${mySlideId}`);
    loading.start();
  }, [loading, mySlideId]);

  // The "Revise" button sends the slide back to its beginning.
  const lastReset = useRef(slide.reset);
  useEffect(() => {
    // On mounting both values are equal, so the first run doesn't seek and can't disturb the
    // resumed position.
    if (lastReset.current === slide.reset) return;
    lastReset.current = slide.reset;
    handle.current?.seek(0);
    addEvent(eventType.VIDEO_SEEKED, "0");
  }, [slide.reset]);

  const onFault = (fault: VideoFault) => {
    log("onError()", `exception e = ${JSON.stringify(fault)}`);
    const errType = sortFault(fault, data.origuri);
    const { errorString: errString, errorException: exceptionTrace } = fault;
    const error = { errType, errString, funcName: "video player", exceptionTrace };
    fail(error, "onError()", `STREAMING_PLAYER_EXCEPTION:${errType}`);
  };

  const uri = playAddressOf(props);
  log("render()", `Rendering - StreamingPlayer component for ${withoutQuery(uri)}`);
  return {
    ref: handle,
    uri,
    isPlaying: slide.isPlaying,
    rate: slide.rate,
    height: slide.height,
    maxHeight: skips1080 ? BEST_HEIGHT_WITHOUT_1080 : undefined,
    fit: slide.fit,
    poster: data.thumbnailUrl,
    isLive,
    onLoad: ({ duration, tracks }) => {
      loading.stop();
      // Gives the store a way to seek. The handle is looked up at each call, so a replaced player
      // is reached too.
      dispatch(playerRef(mySlideId, { seekTo: (seconds) => handle.current?.seek(seconds) }));
      dispatch(
        playerMetaData(
          mySlideId,
          -1,
          duration,
          tracks.map(({ height }) => ({ height })),
        ),
      );
      addEvent(eventType.VIDEO_DURATION, String(duration));
      const { currentTime } = current();
      // A requested start position counts only until playback has begun, not when the media loads
      // again later.
      const isAskedFor = props.params.isStartAskedFor && !hasStarted.current;
      // In a video of 600 seconds, position 530 leaves 70 and is resumed, while 550 leaves 50 and
      // starts again from 0. If the start was asked for, 550 is resumed as well.
      const isWorthIt = duration - currentTime > LAST_SECONDS || (isAskedFor && currentTime < duration);
      if (isLive || currentTime <= 0) return;
      if (!isWorthIt) dispatch(playerProgress(mySlideId, { currentTime: 0 }));
      else {
        handle.current?.seek(currentTime);
        addEvent(eventType.VIDEO_SEEKED, String(currentTime));
      }
    },
    onProgress: ({ currentTime, playableDuration, seekableDuration }) => {
      loading.stop();
      longest.stop();
      // Until the initial seek has ended, progress events may report position 0. The position from the store is then
      // used.
      const seconds = currentTime > 0 || hasStarted.current ? currentTime : current().currentTime;
      hasStarted.current ||= currentTime > 0;
      // A late report is dropped here, but it has already stopped both timers.
      if (isLateReport(store, mySlideId, seconds)) return;
      // A seekable duration of 0 falls back to the duration already in the store.
      dispatch(
        playerProgress(mySlideId, {
          currentTime: seconds,
          playableDuration,
          seekableDuration,
          buffering: false,
          duration: seekableDuration || current().duration,
        }),
      );
      addEvent(eventType.VIDEO_PROGRESS, String(currentTime));
    },
    // Divides by 1024 twice, so 5,242,880 is recorded as 5. Before playback has started, -1 is
    // recorded instead.
    onBandwidth: (rate) => updateBandwidthData(hasStarted.current ? rate / 1024 / 1024 : -1),
    onBuffer: (isBuffering) => {
      dispatch(playerBuffering(mySlideId, isBuffering));
      // `start` alone would keep the old deadline. Stopping first gives each buffering event a
      // full 15 seconds.
      loading.stop();
      loading.start();
      // Unlike `loading`, this timer isn't restarted, so repeated buffering without progress can't
      // postpone the error.
      if (current().state === "playing") longest.start();
      addEvent(eventType.VIDEO_BUFFER, String(isBuffering));
    },
    // `isPlaying` is read from the store, so an interruption has to be passed on there too.
    onInterruption: (isPlaying) => setPlaying(store, props, isPlaying),
    onEnd: () => {
      // The end of a live stream doesn't complete the lesson.
      if (isLive) return;
      callbacks.onLessonCompleted?.();
      dispatch(playerStateChanged(mySlideId, "completed"));
      addEvent(eventType.VIDEO_COMPLETED);
    },
    onError: onFault,
  };
}
