import { useState } from "react";

/** Two taps as close as this are one wish. */
export const DOUBLE_TAP_MS = 300;

/** Gives what is called at each tap: whether it is the second of a double one. */
export function watchTaps(): () => boolean {
  let lastTap = 0;
  return () => {
    const isSecond = Date.now() - lastTap < DOUBLE_TAP_MS;
    lastTap = Date.now();
    return isSecond;
  };
}

export const useSecondTap = (): (() => boolean) => useState(watchTaps)[0];

/** For a button that turns back what it did: the second tap of a double one would leave things as they were. */
export function useSingleTap(act: () => void): () => void {
  const isSecondTap = useSecondTap();
  return () => {
    if (!isSecondTap()) act();
  };
}
