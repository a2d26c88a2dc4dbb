import { useEffect, useState } from "react";
import { type AppStore, useAppStore } from "@/core/store";
import { nextAfterAuth, type SignInSituation, type StepAfterAuth, takeStep } from "./nextAfterAuth";

const situationIn = (store: AppStore): SignInSituation => ({
  userLoginStatus: store.selectUserLoginStatus(),
  emailVerificationType: store.selectEmailVerificationType(),
  isEmailVerified: store.selectIsEmailVerified(),
});

type Decide = (situation: SignInSituation) => StepAfterAuth | undefined;

/**
 * Returns a function that opens the next step of signing in. It waits for the next render, so that the
 * navigator already knows who is signed in.
 */
export function useGoOn(decide: Decide = nextAfterAuth): () => void {
  const store = useAppStore();
  const [isDone, setDone] = useState(false);
  useEffect(() => {
    if (!isDone) return;
    setDone(false);
    const step = decide(situationIn(store));
    if (step) takeStep(step, store.selectSharedIsUserLoggedIn());
  }, [isDone, decide, store]);
  return () => setDone(true);
}
