import { useEffect } from "react";
import { navigatorScreens } from "@/core/constants";
import { entrance, getCurrentRouteName } from "@/navigation";
import { appState } from "@/platform/app-state";

/**
 * A learner who was asked to close and reopen the app finds the school's new template when they come back. The phone
 * itself may have kept the code running, with the screens of the old one.
 */
export function useReopening(): void {
  useEffect(() => {
    const { isOutdated, restart } = entrance();
    if (isOutdated()) void restart();
    return appState.subscribe((phase) => {
      if (phase === "active" && getCurrentRouteName() === navigatorScreens.APP_REFRESH_SCREEN) void restart();
    });
  }, []);
}
