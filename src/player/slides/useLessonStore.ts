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

/** Where the learner is in a lesson. */
export function positionIn(store: PlayerStore): PlayPosition {
  const { sliderState, playerState, slideInfo } = store.getState();
  const currentSlide = sliderState.current_slide;
  return {
    currentSlide,
    currentVideoTime: playerState[currentSlide]?.currentTime || 0,
    key: slideInfo[currentSlide]?.bookmarkFileName,
  };
}

/** Changes when another lesson opens, or the same one at another place. The player then starts anew. */
const startKey = ({ slideData, lessonData, currentBookMarkIdTs }: Source) =>
  JSON.stringify([
    lessonData.lessonId,
    lessonData.questionId,
    lessonData.initialSlideIdx,
    lessonData.initialSlideSeekPos,
    currentBookMarkIdTs,
    slideData[0]?.fileType === ContentType.TEST_TYPE && slideData[0].uri,
  ]);

/** A stream that begins, or comes back after a break, gets a new player. */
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

/** Whether a slide is open in a screen of its own, which goes on with this very store. */
const isReadIn = (store: PlayerStore) => {
  const { sliderState, slideInfo } = store.getState();
  return hasOwnScreen(slideInfo[sliderState.current_slide]?.type) && isPlayingIn(store);
};

/** The same lesson at the same place, from its other files. */
function reopen(source: Source, position: PlayPosition, isPlaying: boolean) {
  const lesson = open(source, position);
  if (isPlaying) lesson.store.dispatch(playerStateChanged(position.currentSlide, "playing"));
  return lesson;
}

/** The player store of the given lesson. Not ready while it still belongs to the lesson before. */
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
  // Asked before the player closes, which brings the film to rest.
  const wasPlaying = hasOtherFiles && isPlayingIn(lesson.store);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the three answers above say when something else is asked for
  useEffect(() => {
    if (isOther) setLesson(open(source));
    else if (hasOtherFiles) setLesson(reopen(source, positionIn(lesson.store), wasPlaying));
    else if (isOnAirAnew) {
      // Who hears of the air has opened the stream; the player before came to rest as it ended.
      lesson.store.dispatch(playerStateChanged(lesson.store.getState().sliderState.current_slide, "playing"));
      setLesson({ ...lesson, air });
    }
  }, [isOther, hasOtherFiles, isOnAirAnew]);

  const { store } = lesson;
  const { lessonId, questionId } = source.lessonData;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each store is a lesson that starts
  useEffect(() => {
    addEvent(eventType.LESSON_START, String(lessonId || questionId || ""));
    return () => takeSlidesBack(store);
  }, [store]);
  return { store, isReady };
}
