import { useIsFocused } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import {
  isMediaAudioVideo,
  isMediaTavoLive,
  type PlayerStore,
  playerStateChanged,
  usePlayerStore,
} from "../core";

/**
 * Index of the slide whose video is playing. Undefined for podcasts, because they keep playing when another page covers
 * the player.
 */
function playingFilm(store: PlayerStore): number | undefined {
  const { sliderState, playerState } = store.getState();
  const { mySlideId, myType, state } = playerState[sliderState.current_slide];
  const isFilm = isMediaAudioVideo(myType) || isMediaTavoLive(myType);
  const isSeen = !sliderState.playerConfigurations.isPodcastPlayer;
  return isFilm && isSeen && state === "playing" ? mySlideId : undefined;
}

/** Pauses the video while another page covers the player, and resumes it afterwards. */
export function useRestUnderPages(): void {
  const store = usePlayerStore();
  const isInFront = useIsFocused();
  const resting = useRef<number>(undefined);
  useEffect(() => {
    if (isInFront) {
      const slide = resting.current;
      resting.current = undefined;
      if (slide !== undefined && store.getState().playerState[slide].state === "paused")
        store.dispatch(playerStateChanged(slide, "playing"));
      return;
    }
    const rest = () => {
      const slide = playingFilm(store);
      if (slide === undefined) return;
      resting.current = slide;
      store.dispatch(playerStateChanged(slide, "paused"));
    };
    rest();
    return store.subscribe(rest);
  }, [store, isInFront]);
}
