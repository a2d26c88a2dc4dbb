import { useEffect, useRef } from "react";

/**
 * What breaks off while it plays is taken up at that place a few times before anybody hears of it. What never began is
 * the library's to repeat.
 */
export function useRetries(uri: string, most: number, takeUp: (seconds: number) => void) {
  const run = useRef({ seconds: 0, tries: 0, isTakenUp: false });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another film has tries of its own
  useEffect(() => {
    run.current = { seconds: 0, tries: 0, isTakenUp: false };
  }, [uri]);
  return {
    isAt: (seconds: number) => {
      run.current.seconds = seconds;
    },
    /** Whether it begins, and doesn't only go on. */
    begins: () => {
      const isFirst = !run.current.isTakenUp;
      run.current.isTakenUp = false;
      return isFirst;
    },
    isWorthIt: () => {
      const { seconds, tries } = run.current;
      if (seconds <= 0 || tries >= most) return false;
      run.current = { seconds, tries: tries + 1, isTakenUp: true };
      takeUp(seconds);
      return true;
    },
  };
}
