import { createContext, useContext, useEffect, useRef } from "react";

const SignedInSinceContext = createContext(0);

/** Tells what a page draws when its learner has signed in. */
export const SignedInSince = SignedInSinceContext.Provider;

/** For what a page may still show of the time before, such as the word that the session has ended. */
export function useNewSignIn(act: () => void): void {
  const since = useContext(SignedInSinceContext);
  const known = useRef(since);
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another sign-in counts
  useEffect(() => {
    if (known.current === since) return;
    known.current = since;
    act();
  }, [since]);
}
