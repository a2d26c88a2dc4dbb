/** Ticks that are closer together than this are merged into the next tick. */
const SHORTEST_TICK_MS = 4000;
/** If there has been no tick for this long, the phone has paused the timers. */
const LONGEST_TICK_MS = 10_000;

/** Monotonic time. Unlike `Date.now()`, it isn't affected when the phone's clock is changed. */
export const steadyTime = () => performance.now();

/** Adds up the watch time. Reports contain whole seconds, and the remainder is carried over to the next report. */
export function createWatchClock(start: number) {
  let lastTick = start;
  let watchedMs = 0;
  const seconds = () => Math.floor(watchedMs / 1000);
  return {
    seconds,
    isLate: (now: number) => now - lastTick > LONGEST_TICK_MS,
    tick(now: number, isWatching: boolean): boolean {
      const elapsed = now - lastTick;
      if (elapsed < SHORTEST_TICK_MS) return false;
      lastTick = now;
      if (isWatching) watchedMs += elapsed;
      return true;
    },
    /** Must be called when playback starts or stops, so that only the time in between counts. */
    settle(now: number, wasWatching: boolean): void {
      if (wasWatching) watchedMs += now - lastTick;
      lastTick = now;
    },
    take(): number {
      const taken = seconds();
      watchedMs -= taken * 1000;
      return taken;
    },
    reset() {
      watchedMs = 0;
    },
  };
}
