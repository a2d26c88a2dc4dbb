import { useRef } from "react";

/** Two taps as close as this are one wish. */
export const DOUBLE_TAP_MS = 300;

/** Called at each tap: whether it is the second of a double one. */
export function useSecondTap(): () => boolean {
  const lastTap = useRef(0);
  return () => {
    const isSecond = Date.now() - lastTap.current < DOUBLE_TAP_MS;
    lastTap.current = Date.now();
    return isSecond;
  };
}

/** For a button that turns back what it did: the second tap of a double one would leave things as they were. */
export function useSingleTap(act: () => void): () => void {
  const isSecondTap = useSecondTap();
  return () => {
    if (!isSecondTap()) act();
  };
}
