import { useEffect, useState, useSyncExternalStore } from "react";
import { ContentType, type LiveStatus, liveStatus } from "@/core/enums";
import type { PlayPosition } from "@/courses";
import {
  addEvent,
  createPlayerStore,
  eventType,
  hasOwnScreen,
  isMediaSth,
  type PlayerStore,
  playerStateChanged,
  takeSlidesBack,
} from "../core";
import { buildPlayerState, type LessonInput } from "./initialState";

interface Source extends LessonInput {
  currentBookMarkIdTs?: number;
  lessonDownloadStatusVersion?: number;
  liveServerData?: { liveStatus: LiveStatus };
}

export function positionIn(store: PlayerStore): PlayPosition {
  const { sliderState, playerState, slideInfo } = store.getState();
  const currentSlide = sliderState.current_slide;
  return {
    currentSlide,
    currentVideoTime: playerState[currentSlide]?.currentTime || 0,
    key: slideInfo[currentSlide]?.bookmarkFileName,
  };
}

/** Identifies the lesson and its requested start position. The player restarts when this key changes. */
const startKey = ({ slideData, lessonData, currentBookMarkIdTs }: Source) =>
  JSON.stringify([
    lessonData.lessonId,
    lessonData.questionId,
    lessonData.initialSlideIdx,
    lessonData.initialSlideSeekPos,
    currentBookMarkIdTs,
    slideData[0]?.fileType === ContentType.TEST_TYPE && slideData[0].uri,
  ]);

/**
 * Returns the status of a live stream that is streaming or interrupted, otherwise undefined. The lesson needs a new
 * player when the stream starts, and when it changes between these two statuses.
 */
const onAir = (live?: LiveStatus) =>
  live === liveStatus.STREAMING || live === liveStatus.INTERRUPTED ? live : undefined;

function open(source: Source, kept?: PlayPosition) {
  return {
    start: startKey(source),
    files: source.lessonDownloadStatusVersion,
    air: onAir(source.liveServerData?.liveStatus),
    store: createPlayerStore(buildPlayerState(source, Date.now(), kept)),
  };
}

const isPlayingIn = (store: PlayerStore) => {
  const { sliderState, playerState } = store.getState();
  return playerState[sliderState.current_slide]?.state === "playing";
};

/**
 * Whether the current slide is open on a separate screen. That screen uses this store, so the store must not be
 * replaced.
 */
const isReadIn = (store: PlayerStore) => {
  const { sliderState, slideInfo } = store.getState();
  return hasOwnScreen(slideInfo[sliderState.current_slide]?.type) && isPlayingIn(store);
};

/** Opens the lesson again at the same position after its files have been downloaded or deleted. */
function reopen(source: Source, position: PlayPosition, isPlaying: boolean) {
  const lesson = open(source, position);
  if (isPlaying) lesson.store.dispatch(playerStateChanged(position.currentSlide, "playing"));
  return lesson;
}

/**
 * Returns the player store for the given lesson. `isReady` is false while the store still belongs to the previous
 * lesson.
 */
export function useLessonStore(source: Source): { store: PlayerStore; isReady: boolean } {
  const [lesson, setLesson] = useState(() => open(source));
  const air = onAir(source.liveServerData?.liveStatus);
  const isOther = lesson.start !== startKey(source);
  const isRead = useSyncExternalStore(lesson.store.subscribe, () => isReadIn(lesson.store));
  const hasOtherFiles =
    !isRead &&
    lesson.files !== source.lessonDownloadStatusVersion &&
    !isMediaSth(lesson.store.getState().slideInfo[0]?.type);
  const isOnAirAnew = air !== undefined && air !== lesson.air;
  const isReady = !isOther && !hasOtherFiles && !isOnAirAnew;
  // Must be read before the player unmounts, because unmounting pauses the video.
  const wasPlaying = hasOtherFiles && isPlayingIn(lesson.store);

  // biome-ignore lint/correctness/useExhaustiveDependencies: these three flags tell when a new store is needed
  useEffect(() => {
    if (isOther) setLesson(open(source));
    else if (hasOtherFiles) setLesson(reopen(source, positionIn(lesson.store), wasPlaying));
    else if (isOnAirAnew) {
      // The learner has already opened the stream. Unmounting the old player has paused the slide, so it must be set to
      // "playing" again for the new player.
      lesson.store.dispatch(playerStateChanged(lesson.store.getState().sliderState.current_slide, "playing"));
      setLesson({ ...lesson, air });
    }
  }, [isOther, hasOtherFiles, isOnAirAnew]);

  const { store } = lesson;
  const { lessonId, questionId } = source.lessonData;
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once for each store, and so for each lesson
  useEffect(() => {
    addEvent(eventType.LESSON_START, String(lessonId || questionId || ""));
    return () => takeSlidesBack(store);
  }, [store]);
  return { store, isReady };
}
