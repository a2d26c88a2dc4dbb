import { useEffect, useReducer } from "react";
import { type TimeValue, timeAtSchool, toDate, watchSchoolClock } from "@/core/utils";
import { appState } from "@/platform/app-state";

/** Timers can't wait for longer. */
const LONGEST_WAIT = 2 ** 31 - 1;

/** Draws its view anew when the next of these times has come, as what can be done changes then without a touch. */
export function useRedrawAt(times: readonly (TimeValue | null | undefined)[]): void {
  const [count, redraw] = useReducer((drawn: number) => drawn + 1, 0);
  const now = timeAtSchool();
  const ahead = times.map((time) => (time ? toDate(time).getTime() : 0)).filter((time) => time > now);
  const next = Math.min(...ahead);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a timer that ended early or was too short for the time is set again
  useEffect(() => {
    if (!Number.isFinite(next)) return;
    const timer = setTimeout(redraw, Math.min(next - timeAtSchool(), LONGEST_WAIT));
    // The timers of a phone that sleeps stand still, while the time goes by.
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
