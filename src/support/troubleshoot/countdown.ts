import { useEffect, useState } from "react";
import { persist } from "@/core/persist";
import { PERSIST_TROUBLESHOOT_TIMER } from "../constants";

const SECONDS = 120;
const VERSION = 0;

const keep = (value: number | null) => void persist.setValue(PERSIST_TROUBLESHOOT_TIMER, value, VERSION);

/** Makes the countdown start from the beginning when the troubleshooting steps are next opened. */
export const restartCountdown = () => keep(null);

/** Returns the remaining seconds. The start time is stored, so the countdown continues while the app is closed. */
function secondsLeft(): number {
  const start = persist.getValueSync<number>(PERSIST_TROUBLESHOOT_TIMER, VERSION, 0);
  if (start === 0) return 0;
  if (typeof start !== "number") {
    keep(Date.now());
    return SECONDS;
  }
  const left = SECONDS - Math.floor((Date.now() - start) / 1000);
  if (left <= 0) keep(0);
  // If the phone's clock was set back, `left` is far too long, so it is limited.
  return Math.min(Math.max(left, 0), SECONDS);
}

export function useStepsWait(): number {
  const [left, setLeft] = useState(secondsLeft);
  useEffect(() => {
    const timer = setInterval(() => setLeft(secondsLeft()), 1000);
    return () => clearInterval(timer);
  }, []);
  return left;
}
