import { useEffect, useRef } from "react";
import { type MediaType, PlayTimeRestrictionStates } from "@/core/enums";
import { type AppStore, useAppStore } from "@/core/store";
import { getPlayTimeState, lessonTypeForAnalytics, type WatchTimeReport } from "@/courses";
import { type AppPhase, appState } from "@/platform/app-state";
import {
  isMediaAudioVideo,
  isMediaImage,
  isMediaLive,
  isMediaPdf,
  isMediaSCROMANdTINCAN,
  isMediaSth,
  isThirdPartyVideo,
  type LessonData,
  type PlayerCallbacks,
  type PlayerStore,
  playerStateChanged,
  playTimeLeft,
  usePlayerStore,
} from "../core";
import { createWatchClock, steadyTime } from "./watchClock";

const TICK_MS = 5000;
const REPORT_PERIOD_MS = 10_000;
const SUCCESS_SECONDS = 50;

export interface WatchedLesson {
  lessonData: LessonData;
  callbacks: PlayerCallbacks;
}

/** Names of the media types in the older format of watch time reports. Some types have no name in this format. */
function olderKindOf(kind: MediaType) {
  if (isThirdPartyVideo(kind)) return lessonTypeForAnalytics.YV_VIDEO;
  if (isMediaAudioVideo(kind)) return lessonTypeForAnalytics.AUDIO_VIDEO;
  if (isMediaPdf(kind)) return lessonTypeForAnalytics.PDF;
  if (isMediaSth(kind)) return lessonTypeForAnalytics.STH;
  if (isMediaImage(kind)) return lessonTypeForAnalytics.SLIDE;
  return isMediaLive(kind) ? lessonTypeForAnalytics.TAVO_LIVE : undefined;
}

const keepsLearnerActive = (kind: MediaType) =>
  isMediaAudioVideo(kind) || isMediaLive(kind) || isMediaSCROMANdTINCAN(kind);

function reportOf(
  store: PlayerStore,
  slideId: number,
  data: LessonData,
  timeWatched: number,
): WatchTimeReport {
  const { playerState, slideInfo } = store.getState();
  const { myType, currentTime } = playerState[slideId];
  const { serverFileId, bookmarkFileName } = slideInfo[slideId];
  return {
    bundleId: data.bundleId || 0,
    courseId: data.courseId || data.mocktestId || 0,
    lessonId: data.lessonId || data.currentLessonId || 0,
    isTrial: Boolean(data.isTrialUser || data.isTrialLesson),
    timeWatched,
    mediaType: myType,
    lessonType: data.lessonType,
    fileId: serverFileId,
    currentPosition: { currentSlide: slideId, currentVideoTime: currentTime || 0, key: bookmarkFileName },
    quizId: data.quizId,
    questionId: data.questionId,
    courseType: data.courseType,
    enrollmentState: data.enrollmentState,
  };
}

function watch(store: PlayerStore, app: AppStore, lesson: () => WatchedLesson) {
  const clock = createWatchClock(steadyTime());
  let lastReport = Number.NEGATIVE_INFINITY;
  let isSuccessTold = false;
  const current = () => store.getState().sliderState.current_slide;
  const isWatching = () => {
    const { state, buffering } = store.getState().playerState[slideId];
    return state === "playing" && !buffering && app.selectSharedIsUserIsActive();
  };
  let slideId = current();
  let state = store.getState().playerState[slideId]?.state;
  let wasWatching = isWatching();

  function send(): void {
    const { callbacks, lessonData } = lesson();
    if (!callbacks.sendTAVOWatchTimeAnalytics || !clock.seconds()) return;
    lastReport = steadyTime();
    const record = reportOf(store, slideId, lessonData, clock.take());
    callbacks.sendTAVOWatchTimeAnalytics(record);
    const { myType } = store.getState().playerState[slideId];
    callbacks.onCourseTimeAnalytics?.({ ...record, mediaType: olderKindOf(myType) });
  }

  /**
   * Nothing is reported while the learner is marked as inactive. Playing a slide marks the learner as active
   * again, which is what `doUpdateUserInactivity(true)` does.
   */
  function report(isForced: boolean): void {
    const slide = store.getState().playerState[slideId];
    const isActive = app.selectSharedIsUserIsActive();
    if (!isActive && slide.state === "playing" && keepsLearnerActive(slide.myType))
      app.doUpdateUserInactivity(true);
    if (isActive && (isForced || steadyTime() - lastReport >= REPORT_PERIOD_MS)) send();
  }

  /** Stops the slide when the allowed play time is used up, and when the warning about its end is due. */
  function checkPlayTime(): void {
    const allowance = app.selectCurrentCoursePlayTimeRestrictionDetails();
    const isCounted = store.getState().slideInfo[slideId]?.shouldShowPlayTime;
    if (!allowance?.isPlayTimeRestrictionEnabled || !isCounted) return;
    if (!app.selectShouldCurrentLessonShowPlayTime()) return;
    const remaining = allowance.remainingAllocatedTime - clock.seconds();
    const next = getPlayTimeState(remaining);
    if (next === PlayTimeRestrictionStates.TIME_LIMIT_REACHED || next !== allowance.playTimeState)
      store.dispatch(playerStateChanged(slideId, "idle"));
    else store.dispatch(playTimeLeft(remaining));
  }

  function tick(): void {
    if (!clock.tick(steadyTime(), isWatching())) return;
    if (!isSuccessTold && clock.seconds() >= SUCCESS_SECONDS) {
      isSuccessTold = true;
      lesson().callbacks.notifyOnPlayerPlaySuccess?.();
    }
    report(false);
    checkPlayTime();
  }

  function follow(): void {
    if (isWatching() !== wasWatching) {
      clock.settle(steadyTime(), wasWatching);
      wasWatching = !wasWatching;
    }
    const next = current();
    const nextState = store.getState().playerState[next]?.state;
    if (next !== slideId) {
      report(true);
      clock.reset();
      slideId = next;
      wasWatching = isWatching();
    } else if (nextState !== state) report(false);
    state = nextState;
    // Podcasts keep playing in the background, where timers are paused. Their progress events then replace the timer,
    // so that the position is still stored.
    if (clock.isLate(steadyTime())) tick();
  }

  /**
   * Videos and timers pause in the background, and the next tick must not count this time as watched. The report is
   * sent at once, because the phone may end the app in the background.
   */
  function pass(phase: AppPhase): void {
    const { sliderState, playerState } = store.getState();
    if (!sliderState.playerConfigurations.isPodcastPlayer && !isMediaLive(playerState[slideId]?.myType)) {
      clock.settle(steadyTime(), wasWatching);
      wasWatching = phase === "active" && isWatching();
    }
    if (phase !== "active") send();
  }

  const timer = setInterval(tick, TICK_MS);
  const unsubscribe = store.subscribe(follow);
  const unsubscribePhase = appState.subscribe(pass);
  return () => {
    clearInterval(timer);
    unsubscribe();
    unsubscribePhase();
    report(true);
  };
}

/**
 * Measures the watch time and reports it to the parent screen. Stops the slide when the allowed play time is
 * used up. The hook reads the store on each tick, because the calling component doesn't re-render while a
 * slide plays on a separate screen.
 */
export function useWatchTime(lesson: WatchedLesson): void {
  const store = usePlayerStore();
  const app = useAppStore();
  const latest = useRef(lesson);
  useEffect(() => {
    latest.current = lesson;
  });
  useEffect(() => watch(store, app, () => latest.current), [store, app]);
}
