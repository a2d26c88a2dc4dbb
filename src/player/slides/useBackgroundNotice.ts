import { useEffect, useRef } from "react";
import { appState } from "@/platform/app-state";
import { nowPlaying } from "@/platform/now-playing";
import { isMediaAudioVideo, type LessonData, usePlayerStore } from "../core";

/**
 * If a video or audio is playing when the learner leaves the app, its title and picture are shown on the lock screen.
 * This notification is removed when the learner returns or closes the lesson.
 */
export function useBackgroundNotice(lessonData: LessonData): void {
  const store = usePlayerStore();
  const latest = useRef(lessonData);
  useEffect(() => {
    latest.current = lessonData;
  });
  useEffect(() => {
    let isShown = false;
    const hide = () => {
      // Podcasts manage the notification themselves.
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
        // Videos are paused in the background. Only podcasts keep playing.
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
