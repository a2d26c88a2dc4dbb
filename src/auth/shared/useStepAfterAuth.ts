import { useIsFocused } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { useStore } from "@/core/store";
import { nextAfterAuth, takeStep } from "./nextAfterAuth";

/** Sends the learner on as soon as the store says that signing in has come a step further. */
export function useStepAfterAuth(): void {
  const isInFront = useIsFocused();
  const situation = useStore(
    "selectUserLoginStatus",
    "selectEmailVerificationType",
    "selectIsEmailVerified",
    "selectSharedIsUserLoggedIn",
    "selectSignedInSince",
  );
  const known = useRef(situation);
  useEffect(() => {
    const before = known.current;
    if (!isInFront || before === situation) return;
    known.current = situation;
    // A learner who was signed in before is here for another reason, until they have signed in anew.
    const isSame = before.signedInSince === situation.signedInSince;
    if (before.sharedIsUserLoggedIn && situation.sharedIsUserLoggedIn && isSame) return;
    const step = nextAfterAuth(situation);
    if (step) takeStep(step, situation.sharedIsUserLoggedIn);
  }, [isInFront, situation]);
}
