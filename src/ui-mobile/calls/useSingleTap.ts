import { useState } from "react";

/** Two taps within this time count as one double tap. */
export const DOUBLE_TAP_MS = 300;

/** Returns a function to call at each tap. It returns true for the second tap of a double tap. */
export function watchTaps(): () => boolean {
  let lastTap = 0;
  return () => {
    const isSecond = Date.now() - lastTap < DOUBLE_TAP_MS;
    lastTap = Date.now();
    return isSecond;
  };
}

export const useSecondTap = (): (() => boolean) => useState(watchTaps)[0];

/** For toggle buttons: the second tap of an accidental double tap is ignored, because it would undo the first. */
export function useSingleTap(act: () => void): () => void {
  const isSecondTap = useSecondTap();
  return () => {
    if (!isSecondTap()) act();
  };
}
