import { useEffect, useRef, useState } from "react";
import { isTyping } from "@/platform/typing";

/**
 * Counts down once; the first second shows the whole count. It waits for who is writing: a note or question belongs to
 * the lesson in view.
 */
export function useCountdown(seconds: number, onEnd: () => void) {
  const [pendingSeconds, setPending] = useState(5);
  const end = useRef(onEnd);
  useEffect(() => {
    end.current = onEnd;
  });
  const timer = useRef<ReturnType<typeof setInterval>>(undefined);
  const stop = () => clearInterval(timer.current);
  useEffect(() => {
    if (!seconds) return;
    let left = seconds;
    timer.current = setInterval(() => {
      if (isTyping()) return;
      setPending(left);
      if (left-- > 0) return;
      clearInterval(timer.current);
      end.current();
    }, 1000);
    return () => clearInterval(timer.current);
  }, [seconds]);
  return { pendingSeconds, stop };
}
