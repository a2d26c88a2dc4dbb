import { useEffect, useReducer } from "react";
import { type TimeValue, timeAtSchool, toDate, watchSchoolClock } from "@/core/utils";
import { appState } from "@/platform/app-state";

/** Longest delay that `setTimeout` supports. */
const LONGEST_WAIT = 2 ** 31 - 1;

/**
 * Re-renders the component whenever one of the given times is reached, for example to enable a button when a test
 * starts.
 */
export function useRedrawAt(times: readonly (TimeValue | null | undefined)[]): void {
  const [count, redraw] = useReducer((drawn: number) => drawn + 1, 0);
  const now = timeAtSchool();
  const ahead = times.map((time) => (time ? toDate(time).getTime() : 0)).filter((time) => time > now);
  const next = Math.min(...ahead);
  // biome-ignore lint/correctness/useExhaustiveDependencies: sets a new timer if the last one ended before `next`
  useEffect(() => {
    if (!Number.isFinite(next)) return;
    const timer = setTimeout(redraw, Math.min(next - timeAtSchool(), LONGEST_WAIT));
    // Timers don't run while the phone sleeps, so `next` may have passed when the app becomes active again.
    const stop = appState.subscribe((phase) => {
      if (phase === "active") redraw();
    });
    const stopWatching = watchSchoolClock(redraw);
    return () => {
      clearTimeout(timer);
      stop();
      stopWatching();
    };
  }, [next, count]);
}
