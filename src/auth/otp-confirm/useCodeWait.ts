import { useEffect, useState } from "react";

const SECONDS = 30;

const start = () => {
  const now = Date.now();
  return { now, end: now + SECONDS * 1000 };
};

/**
 * Counts down until another one-time code can be requested. `left` is the remaining time in seconds. It is
 * calculated from the clock, because timers pause while the learner looks for the code in another app.
 */
export function useCodeWait() {
  const [{ now, end }, setTimes] = useState(start);
  const left = Math.max(0, Math.ceil((end - now) / 1000));
  useEffect(() => {
    if (end <= now) return undefined;
    const tick = setTimeout(() => setTimes({ now: Date.now(), end }), 1000);
    return () => clearTimeout(tick);
  }, [now, end]);
  return { left, restart: () => setTimes(start()) };
}

/** The text of the countdown. It shows the full time when no countdown is running. */
export const countdownText = (left: number): string => `00:${String(left || SECONDS).padStart(2, "0")}`;
