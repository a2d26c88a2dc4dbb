import { useEffect, useState } from "react";

/** How long the controls stay after the learner's last touch. */
const SHOWN_MS = 3000;

const leftOf = (shownAt: number) => shownAt + SHOWN_MS - Date.now();

/** Whether the controls are to be seen: for a while after each new time, and for as long as they must. */
export function useControlsVisible(shownAt: number, isForced: boolean): boolean {
  const [ended, setEnded] = useState(() => (leftOf(shownAt) > 0 ? 0 : shownAt));
  useEffect(() => {
    const timer = setTimeout(() => setEnded(shownAt), Math.max(0, leftOf(shownAt)));
    return () => clearTimeout(timer);
  }, [shownAt]);
  return isForced || ended !== shownAt;
}
