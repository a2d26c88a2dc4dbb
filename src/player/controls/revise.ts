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

/** The media's player needs a moment before it plays again. */
const REPLAY_MS = 250;

/**
 * Back to the beginning: of a lesson of many slides, of a document in its own screen, or of a film. A single picture is
 * there already.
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
    // What is read counts as it did the first time; only films tell when they have loaded.
    store.dispatch(playerBuffering(slideId, false));
    play();
  } else if (isMediaAudioVideo(myType)) {
    store.dispatch(playerResetPosition(slideId, now));
    setTimeout(play, REPLAY_MS);
  }
}
