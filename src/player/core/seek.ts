import type { EventType } from "./constants";
import { addEvent } from "./diagnostics";
import { playerProgress, showControls } from "./store/actions";
import type { PlayerStore } from "./store/playerStore";

/**
 * Sends a slide's media to a second. The store has it at once, so that times, marks and bookmarks follow the learner
 * and not the next report of the media.
 */
export function seekSlide(store: PlayerStore, slideId: number, seconds: number, event?: EventType): void {
  const { reference, duration } = store.getState().playerState[slideId] ?? {};
  if (!duration) {
    store.dispatch(showControls(Date.now()));
    return;
  }
  const currentTime = Math.min(Math.max(seconds, 0), duration);
  if (reference) {
    reference.seekTo(currentTime);
    if (event) addEvent(event, currentTime);
  }
  const buffering = Boolean(reference);
  store.dispatch(
    playerProgress(slideId, {
      currentTime,
      playableDuration: currentTime,
      seekableDuration: duration,
      buffering,
    }),
  );
  store.dispatch(showControls(Date.now()));
}
