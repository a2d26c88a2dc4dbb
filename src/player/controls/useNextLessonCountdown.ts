import { useIsFocused } from "@react-navigation/native";
import { useEffect, useRef, useState } from "react";
import { isTyping } from "@/platform/typing";

/**
 * Countdown to the next lesson. It pauses while another screen is open, and while the learner is typing a
 * note or a question, because the text belongs to the current lesson.
 */
export function useNextLessonCountdown(seconds: number, onEnd: () => void) {
  const [pendingSeconds, setPending] = useState(5);
  const isInFront = useIsFocused();
  const latest = useRef({ onEnd, isInFront });
  useEffect(() => {
    latest.current = { onEnd, isInFront };
  });
  const timer = useRef<ReturnType<typeof setInterval>>(undefined);
  const stop = () => clearInterval(timer.current);
  useEffect(() => {
    if (!seconds) return;
    let left = seconds;
    timer.current = setInterval(() => {
      if (isTyping() || !latest.current.isInFront) return;
      setPending(left);
      if (left-- > 0) return;
      clearInterval(timer.current);
      latest.current.onEnd();
    }, 1000);
    return () => clearInterval(timer.current);
  }, [seconds]);
  return { pendingSeconds, stop };
}
