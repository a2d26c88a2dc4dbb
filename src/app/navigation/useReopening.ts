import { useEffect } from "react";
import { entrance, getCurrentRouteName, isSignInScreen } from "@/navigation";
import { appState } from "@/platform/app-state";

/**
 * A learner who was asked to close and reopen the app finds the school's new template when they come back. The phone
 * itself may have kept the code running, with the screens of the old one.
 */
export function useReopening(): void {
  useEffect(() => {
    const { isOutdated, restart } = entrance();
    if (isOutdated()) void restart();
    let wasAway = false;
    return appState.subscribe((phase) => {
      if (phase === "background") wasAway = true;
      if (phase !== "active" || !wasAway) return;
      wasAway = false;
      // Whoever fetches a code from another app goes on with it.
      if (isOutdated() && !isSignInScreen(getCurrentRouteName())) void restart();
    });
  }, []);
}
