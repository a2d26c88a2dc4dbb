/** A tick that comes sooner is left to the next one. */
const SHORTEST_TICK_MS = 4000;
/** So long no tick stays away, unless the phone has stopped them. */
const LONGEST_TICK_MS = 10_000;

/** What a phone shows may be set while a film plays. This time only ever goes on. */
export const steadyTime = () => performance.now();

/** Adds up what is watched, by the steady time. Reports take whole seconds; the rest is carried on. */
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
    /** Counts up to a moment at which the learner begins or stops watching. */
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
