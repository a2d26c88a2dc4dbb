import { useIsFocused } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { useStore } from "@/core/store";
import { nextAfterAuth, takeStep } from "./nextAfterAuth";

/** Opens the next step of signing in, such as a confirmation, whenever the sign-in status changes. */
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
    // A learner who was already signed in only has a next step after signing in again.
    const isSame = before.signedInSince === situation.signedInSince;
    if (before.sharedIsUserLoggedIn && situation.sharedIsUserLoggedIn && isSame) return;
    const step = nextAfterAuth(situation);
    if (step) takeStep(step, situation.sharedIsUserLoggedIn);
  }, [isInFront, situation]);
}
