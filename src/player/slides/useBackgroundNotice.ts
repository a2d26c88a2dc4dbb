import { useEffect, useRef } from "react";
import { appState } from "@/platform/app-state";
import { nowPlaying } from "@/platform/now-playing";
import { isMediaAudioVideo, type LessonData, usePlayerStore } from "../core";

/** Tells the lock screen what was playing when the app was left, until the learner is back or closes the lesson. */
export function useBackgroundNotice(lessonData: LessonData): void {
  const store = usePlayerStore();
  const latest = useRef(lessonData);
  useEffect(() => {
    latest.current = lessonData;
  });
  useEffect(() => {
    let isShown = false;
    const hide = () => {
      // A podcast shows itself there all the time.
      if (isShown && !store.getState().sliderState.playerConfigurations.isPodcastPlayer) nowPlaying.hide();
      isShown = false;
    };
    const unsubscribe = appState.subscribe((phase) => {
      if (phase === "active") return hide();
      const { sliderState, playerState } = store.getState();
      const slide = playerState[sliderState.current_slide];
      if (!isMediaAudioVideo(slide.myType) || slide.state !== "playing") return;
      const { lessonTitle, authorName } = latest.current;
      isShown = true;
      nowPlaying.show({
        title: lessonTitle,
        artist: authorName || " ",
        artwork: latest.current.lessonThumbnailSrc ?? undefined,
        // A film rests until the learner is back.
        isPlaying: sliderState.playerConfigurations.isPodcastPlayer,
        duration: slide.duration,
        position: slide.currentTime,
        rate: slide.rate,
      });
    });
    return () => {
      unsubscribe();
      hide();
    };
  }, [store]);
}
