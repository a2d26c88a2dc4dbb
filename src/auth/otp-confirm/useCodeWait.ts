import { useEffect, useState } from "react";

const SECONDS = 30;

const start = () => {
  const now = Date.now();
  return { now, end: now + SECONDS * 1000 };
};

/**
 * The seconds until another code can be asked for. It begins to run when it is first shown, and goes by the clock:
 * timers stand still while the learner looks for the code in another app.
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

/** At rest it shows what it starts from. */
export const countdownText = (left: number): string => `00:${String(left || SECONDS).padStart(2, "0")}`;
