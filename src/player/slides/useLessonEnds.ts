/*
 * Decides what happens when the learner swipes past either end of a lesson or plays it to the end.
 * The handlers built by `endsOf` read the store at the moment of the call, so they see the current
 * slide without a re-render. They put a pending change into React state, which the caller can
 * display. When the caller's timer expires, `leaveFor` carries the change out, and `onDismissed`
 * clears it.
 */
import { useMemo, useState } from "react";
import {
  isMediaAudioVideo,
  isMediaImage,
  type LessonData,
  lessonChangeMode,
  markLesson,
  type PlayerCallbacks,
  type PlayerStore,
  playerStateChanged,
  showControls,
  usePlayerStore,
} from "../core";

/**
 * `isAutoChangeLesson` is true when the offer follows from completing the lesson, and false after
 * a plain swipe.
 */
interface Change {
  lessonChangeType: number;
  isAutoChangeLesson: boolean;
}

function endsOf(
  store: PlayerStore,
  lessonData: LessonData,
  callbacks: PlayerCallbacks,
  setChange: (change?: Change) => void,
) {
  const { lessonId, courseId } = lessonData;
  const current = () => {
    const { sliderState, playerState, slideInfo } = store.getState();
    const slide = playerState[sliderState.current_slide];
    // One video gives true. One image or three slides give false.
    const isWhole = slideInfo.length <= 1 && !isMediaImage(slide.myType);
    return { slide, isWhole, slider: sliderState };
  };
  const offer = (lessonChangeType: number, isAutoChangeLesson: boolean) =>
    setChange({ lessonChangeType, isAutoChangeLesson });
  const complete = () => {
    // The result isn't awaited, so the offer appears without waiting for the lesson to be marked.
    void markLesson(store, callbacks, lessonData, true);
    offer(lessonChangeMode.GOTO_NEXT_LESSON, true);
  };
  /**
   * If a swipe can lead to another lesson, pauses the video and returns true. Lessons outside a course have
   * no previous or next lesson.
   */
  const mayLeave = () => {
    const { slider, slide } = current();
    if (slider.slide_zoomed || !courseId || slider.playerConfigurations.isEmbeddedPlayer) return false;
    if (isMediaAudioVideo(slide.myType) && slide.state === "playing")
      store.dispatch(playerStateChanged(slide.mySlideId, "paused"));
    return true;
  };

  return {
    onSwipeBeyondLastSlide() {
      if (!mayLeave()) return;
      // Swiping away from a single video doesn't prove that it was watched, so it isn't marked
      // here. `onLessonCompleted` does that. With three slides, a swipe beyond the last one
      // completes the lesson.
      if (current().isWhole) offer(lessonChangeMode.GOTO_NEXT_LESSON, false);
      else complete();
    },
    onSwipeBeyondFirstSlide() {
      if (mayLeave()) offer(lessonChangeMode.GOTO_PREV_LESSON, false);
    },
    onLessonCompleted() {
      store.dispatch(showControls(Date.now()));
      const { slider, isWhole } = current();
      const isAlone = !courseId || lessonData.qrToken || slider.playerConfigurations.isEmbeddedPlayer;
      if (!isAlone && isWhole) complete();
    },
    leaveFor(lessonChangeType?: number) {
      // The slide is set to idle before the parent is told to change the lesson. Without a type,
      // the next lesson is opened.
      store.dispatch(playerStateChanged(current().slide.mySlideId, "idle"));
      if (lessonChangeType === lessonChangeMode.GOTO_PREV_LESSON) callbacks.onGoToPrevLesson?.(lessonId);
      else callbacks.onGoToNextLesson?.(lessonId);
    },
    onDismissed: () => setChange(undefined),
  };
}

/** Handles the beginning and the end of a lesson: marks it as completed and offers the previous or next one. */
export function useLessonEnds(lessonData: LessonData, callbacks: PlayerCallbacks) {
  const store = usePlayerStore();
  const [change, setChange] = useState<Change>();
  const ends = useMemo(() => endsOf(store, lessonData, callbacks, setChange), [store, lessonData, callbacks]);
  return { ...ends, change, onTimerExpiry: () => ends.leaveFor(change?.lessonChangeType) };
}
