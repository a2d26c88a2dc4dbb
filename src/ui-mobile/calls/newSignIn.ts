import { createContext, useContext, useEffect, useRef } from "react";

const SignedInSinceContext = createContext(0);

/** Provides the time of the last sign-in to the components of a page. */
export const SignedInSince = SignedInSinceContext.Provider;

/**
 * Calls `act` when the learner has signed in again while the page was mounted. Pages use this to clear outdated
 * messages, such as the message that the session has expired.
 */
export function useNewSignIn(act: () => void): void {
  const since = useContext(SignedInSinceContext);
  const known = useRef(since);
  // biome-ignore lint/correctness/useExhaustiveDependencies: `act` must run only after a new sign-in
  useEffect(() => {
    if (known.current === since) return;
    known.current = since;
    act();
  }, [since]);
}
