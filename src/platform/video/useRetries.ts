import { useEffect, useRef } from "react";

/** Even a very slow network loads some data within this time. */
const LONGEST_SILENCE_MS = 60_000;
/** After this many seconds of playback, a retry counts as successful, and the number of retries starts again at 0. */
const STEADY = 30;

const fresh = { seconds: 0, tries: 0, takenUpAt: 0, hasBegun: false };

/**
 * If playback breaks off, it is retried a few times from the same position before an error is reported. The library
 * itself retries videos that have never started.
 */
export function useRetries(uri: string, most: number, takeUp: (seconds: number) => void) {
  const run = useRef(fresh);
  const silence = useRef<ReturnType<typeof setTimeout>>(undefined);
  const rest = () => {
    clearTimeout(silence.current);
    silence.current = undefined;
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: each video has its own number of retries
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
     * Must be called when buffering starts or ends. If no data arrives for a minute, playback is retried. The library
     * has no timeout, and would wait forever if the server closed the connection while the phone was offline.
     */
    isWaiting: (isBuffering: boolean) => (isBuffering ? listen() : rest()),
    /** Must be called when some data has arrived, even if it isn't enough to continue playback. */
    hears,
    hasBegun: () => run.current.hasBegun,
    /** Must be called when the video has loaded. Returns false if it was loaded again for a retry. */
    begins: () => {
      const { hasBegun } = run.current;
      run.current = { ...run.current, hasBegun: true };
      return !hasBegun;
    },
    isWorthIt,
  };
}
