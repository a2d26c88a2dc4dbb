import {
  hasOwnScreen,
  isMediaAudioVideo,
  type PlayerStore,
  playerBuffering,
  playerResetPosition,
  playerStateChanged,
  sliderResetPosition,
} from "../core";
import { openStandalone } from "./PlayButton";
import type { ControlsProps } from "./props";

/** Milliseconds that the media player needs after a reset before it can play again. */
const REPLAY_MS = 250;

/**
 * Plays the lesson again. A lesson with several slides returns to its first slide. If the lesson has only one slide, a
 * video or audio slide restarts, a document opens on its separate screen again, and a picture stays as it is.
 */
export function revise(store: PlayerStore, lesson: ControlsProps): void {
  const { params, callbacks, theme, dimensions } = lesson;
  const { sliderState, slideInfo, playerState } = store.getState();
  const slideId = sliderState.current_slide;
  const { myType } = playerState[slideId];
  const now = Date.now();
  const play = () => store.dispatch(playerStateChanged(slideId, "playing"));
  if (slideInfo.length > 1) {
    store.dispatch(playerStateChanged(slideId, "idle"));
    store.dispatch(sliderResetPosition(now));
  } else if (hasOwnScreen(myType)) {
    store.dispatch(playerResetPosition(slideId, now));
    const data = { ...slideInfo[slideId], isPodcastPlayer: false, showLikeButton: false };
    openStandalone(store, { data, params, callbacks, theme, dimensions });
    // Documents don't report when they have loaded. Without these actions, reading the document again
    // wouldn't count as watch time.
    store.dispatch(playerBuffering(slideId, false));
    play();
  } else if (isMediaAudioVideo(myType)) {
    store.dispatch(playerResetPosition(slideId, now));
    setTimeout(play, REPLAY_MS);
  }
}
