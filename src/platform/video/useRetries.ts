import { useEffect, useRef } from "react";

/** Even a network that is barely worth playing over brings a piece of a film in that time. */
const LONGEST_SILENCE_MS = 60_000;
/** Seconds after which a film that was taken up counts as going on. */
const STEADY = 30;

const fresh = { seconds: 0, tries: 0, takenUpAt: 0, hasBegun: false };

/**
 * What breaks off while it plays is taken up at that place a few times before anybody hears of it. What never began is
 * the library's to repeat.
 */
export function useRetries(uri: string, most: number, takeUp: (seconds: number) => void) {
  const run = useRef(fresh);
  const silence = useRef<ReturnType<typeof setTimeout>>(undefined);
  const rest = () => {
    clearTimeout(silence.current);
    silence.current = undefined;
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: another film has tries of its own
  useEffect(() => {
    run.current = fresh;
    return rest;
  }, [uri]);

  const listen = () => {
    clearTimeout(silence.current);
    silence.current = setTimeout(isWorthIt, LONGEST_SILENCE_MS);
  };
  const hears = () => {
    if (silence.current) listen();
  };
  function isWorthIt(): boolean {
    const { seconds, tries, takenUpAt } = run.current;
    const failed = Math.abs(seconds - takenUpAt) < STEADY ? tries : 0;
    if (seconds <= 0 || failed >= most) return false;
    run.current = { ...run.current, tries: failed + 1, takenUpAt: seconds };
    takeUp(seconds);
    hears();
    return true;
  }
  return {
    isAt: (seconds: number) => {
      run.current = { ...run.current, seconds };
    },
    /**
     * The library waits without a limit of time: for good, where the other end has closed the connection while the phone
     * was out of reach.
     */
    isWaiting: (isBuffering: boolean) => (isBuffering ? listen() : rest()),
    /** A piece has come, though it may be too little to play on. */
    hears,
    hasBegun: () => run.current.hasBegun,
    /** Whether it begins, and doesn't only go on. */
    begins: () => {
      const { hasBegun } = run.current;
      run.current = { ...run.current, hasBegun: true };
      return !hasBegun;
    },
    isWorthIt,
  };
}
