import { useEffect, useEffectEvent } from "react";
import { navigatorScreens as routes } from "@/core/constants";
import type { MediaType } from "@/core/enums";
import { KvoLogger } from "@/core/log";
import type { PlayStartNotice } from "@/courses";
import { navigate } from "@/navigation";
import { useSingleTap } from "@/ui-mobile/calls";
import { PlayPauseOpen } from "@/ui-mobile/player";
import {
  addEvent,
  errorType,
  eventType,
  getNetworkState,
  hasOwnScreen,
  isMediaAudioVideo,
  isMediaImage,
  isMediaPdf,
  isMediaSth,
  isMediaTavoLive,
  type LessonData,
  lendSlide,
  networkState,
  type PlayerStore,
  playerError,
  playerProgress,
  playerStateChanged,
  type SlideProps,
  showControls,
  usePlayerStore,
  useSlideState,
} from "../core";

export const startNoticeOf = (params: LessonData, { myType, mySlideId }: StartedSlide): PlayStartNotice => ({
  courseId: params.courseId || 0,
  lessonId: params.lessonId || params.currentLessonId || 0,
  mockTestId: params.mocktestId || 0,
  questionId: params.questionId || 0,
  slideType: myType,
  slideId: mySlideId,
  isTrial: Boolean(params.isTrialUser || params.isTrialLesson),
  courseType: params.courseType,
  quizId: params.quizId || 0,
  enrollmentState: params.enrollmentState,
});
interface StartedSlide {
  myType: MediaType;
  mySlideId: number;
}

const offline = {
  errType: errorType.INTERNET_EXCEPTION,
  errCode: -1,
  subErrCode: -1,
  errString: "",
  funcName: "sendInternetException",
  exceptionTrace: "sendInternetException",
};

/** Opens the slide on a separate screen, which uses the store of this lesson. */
export function openStandalone(store: PlayerStore, { dimensions, ...slide }: SlideProps): void {
  const navigationId = Date.now();
  lendSlide(navigationId, { ...slide, store });
  const screen = isMediaPdf(slide.data.type) ? routes.STANDALONE_PDF_PLAYER : routes.STANDALONE_STH_PLAYER;
  navigate(screen, { navigationId });
}

/** Starts the slide. Returns false if the device is offline and the file isn't downloaded. */
function start(store: PlayerStore, props: SlideProps): boolean {
  const { data, params, callbacks } = props;
  callbacks.notifyOnPlayerPlayStarted?.(
    startNoticeOf(params, { myType: data.type, mySlideId: data.mySlideId }),
  );
  if (getNetworkState() === networkState.NETWORK_OFFLINE && !data.uri.includes("file://")) {
    KvoLogger.info("lplayer: Play", "sendInternetException()", "INTERNET_EXCEPTION : no network");
    store.dispatch(playerError(data.mySlideId, offline, data.uri));
    return false;
  }
  callbacks.sendStartedPlaying?.();
  addEvent(eventType.VIDEO_PLAYED);
  if (hasOwnScreen(data.type)) openStandalone(store, props);
  if (isMediaSth(data.type)) callbacks.changePlayerOrientation?.();
  store.dispatch(playerStateChanged(data.mySlideId, "playing"));
  return true;
}

const fromTheStart = { currentTime: 0, playableDuration: 0, seekableDuration: 0, buffering: true };

function replay(store: PlayerStore, slideId: number): void {
  store.getState().playerState[slideId].reference?.seekTo(0);
  store.dispatch(playerProgress(slideId, fromTheStart));
  store.dispatch(playerStateChanged(slideId, "playing"));
  addEvent(eventType.VIDEO_PLAYED);
}

/**
 * Handles the play button: starts, pauses, resumes or replays the slide. PDFs and HTML or SCORM packages open
 * on a separate screen.
 */
export function pressPlay(store: PlayerStore, props: SlideProps): void {
  const { mySlideId } = props.data;
  const { state, myType } = store.getState().playerState[mySlideId];
  if (hasOwnScreen(props.data.type)) start(store, props);
  else if (state === "playing") {
    addEvent(eventType.VIDEO_PAUSED);
    store.dispatch(playerStateChanged(mySlideId, "paused"));
  } else if (state === "paused") {
    addEvent(eventType.VIDEO_PLAYED);
    store.dispatch(playerStateChanged(mySlideId, "playing"));
  } else if (state === "completed" && isMediaAudioVideo(myType)) replay(store, mySlideId);
  else start(store, props);
  store.dispatch(showControls(Date.now()));
}

/** Plays or pauses the slide. Callers such as the lock screen need this, because `pressPlay` only toggles playback. */
export function setPlaying(store: PlayerStore, props: SlideProps, isPlaying: boolean): void {
  const { state } = store.getState().playerState[props.data.mySlideId];
  if ((state === "playing") !== isPlaying) pressPlay(store, props);
}

/**
 * Starts the slide when it mounts, if the parent screen has enabled autoplay. The play button can't start the slide
 * itself, because it is unmounted while the controls are hidden.
 */
export function AutoPlay(props: SlideProps) {
  const { mySlideId, type } = props.data;
  const store = usePlayerStore();
  const begin = useEffectEvent(() => {
    const { sliderState, playerState } = store.getState();
    const { isAutoPlayEnabled, isPodcastPlayer } = sliderState.playerConfigurations;
    const isIdleInFront = sliderState.current_slide === mySlideId && playerState[mySlideId].state === "idle";
    const hasButton = !isMediaImage(type) && !isMediaTavoLive(type);
    const isWanted = isAutoPlayEnabled && (isMediaAudioVideo(type) || !isPodcastPlayer);
    if (isWanted && hasButton && isIdleInFront) pressPlay(store, props);
  });
  useEffect(() => begin(), []);
  return null;
}

export function Play(props: SlideProps) {
  const { data } = props;
  const store = usePlayerStore();
  const { state, buffering } = useSlideState(data.mySlideId, (slide) => ({
    state: slide.state,
    buffering: slide.buffering,
  }));
  const onPress = useSingleTap(() => pressPlay(store, props));
  return (
    <PlayPauseOpen
      isMediaSth={isMediaSth(data.type)}
      isMediaPdf={isMediaPdf(data.type)}
      playingState={state}
      isBuffering={buffering}
      onPress={onPress}
      isPodcastPlayer={data.isPodcastPlayer}
    />
  );
}
