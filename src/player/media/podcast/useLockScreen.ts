import { useEffect, useRef } from "react";
import { nowPlaying, type PlayCommand } from "@/platform/now-playing";
import { hasLessonAfter, hasLessonBefore, setPlaying } from "../../controls";
import { type SlideProps, usePlayerStore, useSlideState } from "../../core";

/** Shows the audio on the lock screen and in the notifications, and handles their buttons. */
export function useLockScreen(props: SlideProps, artwork?: string): void {
  const store = usePlayerStore();
  const { mySlideId } = props.data;
  const { lessonTitle, authorName } = props.params;
  // A seek changes `buffering`. The effect below then runs again and sends the new position to the lock screen.
  const { state, rate, duration, buffering } = useSlideState(mySlideId, (slide) => ({
    state: slide.state,
    rate: slide.rate,
    duration: slide.duration,
    buffering: slide.buffering,
  }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: the position changes after a seek
  useEffect(() => {
    nowPlaying.show({
      title: lessonTitle,
      artist: authorName || " ",
      artwork,
      duration,
      position: store.getState().playerState[mySlideId].currentTime,
      isPlaying: state === "playing",
      rate,
    });
  }, [store, mySlideId, lessonTitle, authorName, artwork, state, rate, duration, buffering]);

  const latest = useRef(props);
  useEffect(() => {
    latest.current = props;
  });
  useEffect(() => {
    const commands: Record<PlayCommand, () => void> = {
      play: () => setPlaying(store, latest.current, true),
      pause: () => setPlaying(store, latest.current, false),
      next: () => {
        const { params, callbacks } = latest.current;
        if (hasLessonAfter(params.lessonPosition)) callbacks.onGoToNextLesson?.(params.lessonId);
      },
      previous: () => {
        const { params, callbacks } = latest.current;
        if (hasLessonBefore(params.lessonPosition)) callbacks.onGoToPrevLesson?.(params.lessonId);
      },
    };
    const unsubscribe = nowPlaying.subscribe((command) => commands[command]());
    return () => {
      unsubscribe();
      nowPlaying.hide(true);
    };
  }, [store]);
}
