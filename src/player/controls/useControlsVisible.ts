import { useEffect, useState } from "react";

/** Milliseconds for which the controls stay visible after the last touch. */
const SHOWN_MS = 3000;

const leftOf = (shownAt: number) => shownAt + SHOWN_MS - Date.now();

/** True for `SHOWN_MS` after `shownAt`, and always if `isForced` is set. */
export function useControlsVisible(shownAt: number, isForced: boolean): boolean {
  const [ended, setEnded] = useState(() => (leftOf(shownAt) > 0 ? 0 : shownAt));
  useEffect(() => {
    const timer = setTimeout(() => setEnded(shownAt), Math.max(0, leftOf(shownAt)));
    return () => clearTimeout(timer);
  }, [shownAt]);
  return isForced || ended !== shownAt;
}
