/*
 * Keeps a slide's state in the store and the video in a web page in step, in both directions.
 * Events of the page become store updates, and changes in the store become commands that go
 * through the bridge. `isRunning` records what the page is doing or was last told to do, so that
 * an update caused by the page isn't sent back to it as a command. `open` has to run before other
 * commands, because it creates the player in the page.
 */
import { type RefObject, useEffect, useRef, useState } from "react";
import { appState } from "@/platform/app-state";
import type { WebFrameHandle } from "@/platform/webview";
import {
  addEvent,
  eventType,
  getYVVideoDetails,
  isLateReport,
  playerBuffering,
  playerMetaData,
  playerProgress,
  playerRef,
  playerStateChanged,
  type SlideProps,
  usePlayerStore,
  useSlideState,
} from "../../core";
import { openBridge } from "./bridge";
import { readQualities } from "./qualities";
import { placeIn, startOf } from "./startPosition";
import type { useFaults } from "./useFaults";

const ignore = () => undefined;

/** Plays a YouTube or Vimeo video in a web page, and updates the lesson's store with the page's events. */
function openPlayer(
  { data, params, callbacks }: SlideProps,
  store: ReturnType<typeof usePlayerStore>,
  frame: RefObject<WebFrameHandle | null>,
  faults: ReturnType<typeof useFaults>,
) {
  const { mySlideId: slide, uri } = data;
  const { dispatch } = store;
  const film = getYVVideoDetails(uri);
  // The position is read once, before progress reports change `currentTime` in the store.
  const start = startOf({
    stored: store.getState().playerState[slide].currentTime,
    isStoredAskedFor: params.isStartAskedFor,
    inAddress: film?.startTime ?? 0,
  });
  let isReady = false;
  let isStarted = false;
  let duration = 0;
  /** True if the video is playing, or has been told to play. */
  let isRunning = false;
  const isWanted = () => store.getState().playerState[slide].state === "playing";

  const { call, listen } = openBridge(
    {
      onReady: () => {
        isReady = true;
        dispatch(playerBuffering(slide, false));
        faults.onReady();
        // The seek is sent before the play command, so the page receives them in that order.
        goToStart();
        begin();
      },
      onError: (event?: { data?: unknown }) => faults.onProviderError(event?.data),
      onDurationReady: (seconds: number, qualities?: unknown) => {
        // Written this way, the check also turns away `NaN` and a missing value, which `seconds <=
        // 0` would let through.
        if (!(seconds > 0)) return;
        duration = seconds;
        dispatch(playerMetaData(slide, -1, seconds, readQualities(qualities), []));
        // The YouTube page reports the duration only when playback begins, so the first seek was
        // made without it. For a video left at 570 of 600 seconds, `onReady` seeks to 570, and
        // this second seek corrects that to 0.
        if (isReady) goToStart();
      },
      onProgress: (seconds: number) => {
        if (isLateReport(store, slide, seconds)) return;
        dispatch(
          playerProgress(slide, { currentTime: seconds, playableDuration: seconds, buffering: false }),
        );
      },
      onPlay: () => {
        isStarted = true;
        isRunning = true;
        dispatch(playerStateChanged(slide, "playing"));
        // Pauses the video again if another page of the app covers the player.
        follow();
      },
      onPaused: () => {
        // Set before the dispatch, so that `follow` finds the page and the store in agreement and
        // sends no further command.
        isRunning = false;
        dispatch(playerStateChanged(slide, "paused"));
      },
      onPlayEnd: () => {
        isRunning = false;
        callbacks.onLessonCompleted?.();
        dispatch(playerStateChanged(slide, "completed"));
      },
    },
    (text) => frame.current?.send(text),
  );
  /** Sends a command without waiting for its result. */
  const order = (command: string, ...values: unknown[]) => void call(command, ...values).catch(ignore);
  /** Starts the video, unless the learner has paused it or left the page while it was loading. */
  const begin = () => {
    // Runs when `createPlayer` is answered and again in `onReady`. The YouTube page answers before
    // its player is ready, and holds the play command until then.
    isRunning = isWanted();
    if (isRunning) order("playVideo");
  };
  const follow = () => {
    // If the store changes to "paused" while `isRunning` is true, the flag flips and `pauseVideo`
    // is sent once. The page's `onPaused` then changes nothing here.
    if (isRunning === isWanted()) return;
    isRunning = !isRunning;
    order(isRunning ? "playVideo" : "pauseVideo");
  };
  const goToStart = () => {
    // Tests the known start, not the result of `placeIn`, because a result of 0 must still be sent
    // to undo an earlier seek.
    if (start.seconds > 0) order("seekTo", placeIn(start, duration));
  };
  const open = () => {
    addEvent(eventType.SLIDE_VIEWED, `Y${slide}`);
    if (!film) {
      // Without video details, no player is created in the page, and the slide shows as failed
      // instead of buffering.
      faults.fail({ errString: "", exceptionTrace: "", funcName: "initPlayer" });
      return;
    }
    dispatch(playerBuffering(slide, true));
    dispatch(playerRef(slide, { seekTo: (seconds) => order("seekTo", seconds) }));
    call("createPlayer", { videoId: film.videoId }).then(begin, faults.onProviderError);
  };
  return { open, listen, order, follow, hasStarted: () => isStarted };
}

/** Calls `onChange` when the value changes, but not for the first render. */
function useChange<Value>(value: Value, onChange: (value: Value) => void): void {
  const last = useRef(value);
  // Without a dependency list, the effect runs after every render and so calls the latest
  // `onChange`. The comparison with `last` limits it to real changes.
  useEffect(() => {
    if (last.current === value) return;
    last.current = value;
    onChange(value);
  });
}

/** Pauses the video when the app goes to the background, and resumes it when the learner returns. */
function useRestWhileAway(store: ReturnType<typeof usePlayerStore>, slide: number): void {
  useEffect(() => {
    // Tells a pause made here from one made by the learner, so that only the former is undone. If
    // a second inactive phase follows, the state is already "paused" and the flag stays set.
    let isResting = false;
    return appState.subscribe((phase) => {
      const { state } = store.getState().playerState[slide];
      if (phase !== "active" && state === "playing") {
        isResting = true;
        store.dispatch(playerStateChanged(slide, "paused"));
      } else if (phase === "active" && isResting) {
        isResting = false;
        // Playback resumes only if the slide is still paused; another state reached in the
        // meantime is left alone.
        if (state === "paused") store.dispatch(playerStateChanged(slide, "playing"));
      }
    });
  }, [store, slide]);
}

export function usePagePlayer(
  props: SlideProps,
  frame: RefObject<WebFrameHandle | null>,
  faults: ReturnType<typeof useFaults>,
) {
  const store = usePlayerStore();
  // The bridge and its pending calls must outlast renders, so the player is created once, with the
  // props of the first render.
  const [player] = useState(() => openPlayer(props, store, frame, faults));
  useEffect(() => player.open(), [player]);
  useRestWhileAway(store, props.data.mySlideId);
  const { state, rate, height, reset } = useSlideState(props.data.mySlideId, (slide) => ({
    state: slide.state,
    rate: slide.rate,
    height: slide.curResolution,
    reset: slide.resetPlayerPosition,
  }));
  useChange(state, player.follow);
  useChange(reset, () => player.order("seekTo", 0));
  useChange(rate, (now) => player.order("changeSpeed", now));
  // A height of 720 is sent as "720p", and an empty or zero height as "auto".
  useChange(height, (now) => player.order("setQuality", now ? `${now}p` : "auto"));
  return player;
}
