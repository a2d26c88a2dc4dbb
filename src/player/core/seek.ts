import type { EventType } from "./constants";
import { addEvent } from "./diagnostics";
import { playerProgress, showControls } from "./store/actions";
import type { PlayerStore } from "./store/playerStore";

/** So many reports may still tell of the place that a jump led away from. */
const LATE_REPORTS = 4;
/** As near to where it was sent, the media has followed. */
const NEAR_SECONDS = 2;
const jumps = new WeakMap<PlayerStore, { slideId: number; to: number; reports: number }>();

/** Whether the media tells of a place that the learner has left: times and marks would jump back to it for a moment. */
export function isLateReport(store: PlayerStore, slideId: number, seconds: number): boolean {
  const jump = jumps.get(store);
  if (!jump) return false;
  const isLate = jump.slideId === slideId && Math.abs(seconds - jump.to) > NEAR_SECONDS && jump.reports-- > 0;
  if (!isLate) jumps.delete(store);
  return isLate;
}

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
    jumps.set(store, { slideId, to: currentTime, reports: LATE_REPORTS });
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
