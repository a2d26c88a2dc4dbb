import { useRef } from "react";

/** Two taps as close as this are one wish. */
export const DOUBLE_TAP_MS = 300;

/** For a button that turns back what it did: the second tap of a double one would leave things as they were. */
export function useSingleTap(act: () => void): () => void {
  const lastTap = useRef(0);
  return () => {
    const isSecond = Date.now() - lastTap.current < DOUBLE_TAP_MS;
    lastTap.current = Date.now();
    if (!isSecond) act();
  };
}
