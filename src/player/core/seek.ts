import type { EventType } from "./constants";
import { addEvent } from "./diagnostics";
import { playerProgress, showControls } from "./store/actions";
import type { PlayerStore } from "./store/playerStore";

/** Maximum number of progress reports after a jump that may still contain the old position. */
const LATE_REPORTS = 4;
/** If a reported position is this close to the target, the media player has finished the jump. */
const NEAR_SECONDS = 2;
const jumps = new WeakMap<PlayerStore, { slideId: number; to: number; reports: number }>();

/**
 * Whether a progress report still contains the position before a jump. Such reports are ignored, because the progress
 * bar would jump back for a moment.
 */
export function isLateReport(store: PlayerStore, slideId: number, seconds: number): boolean {
  const jump = jumps.get(store);
  if (!jump) return false;
  const isLate = jump.slideId === slideId && Math.abs(seconds - jump.to) > NEAR_SECONDS && jump.reports-- > 0;
  if (!isLate) jumps.delete(store);
  return isLate;
}

/**
 * Seeks within a slide. The store is updated at once, so that the time and the progress bar don't wait for the next
 * progress report.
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
