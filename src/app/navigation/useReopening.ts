import { useEffect } from "react";
import { navigatorScreens } from "@/core/constants";
import { entrance, getCurrentRouteName } from "@/navigation";
import { appState } from "@/platform/app-state";

/**
 * After a change of the school's settings, the app asks the learner to close and reopen it. This hook restarts the app
 * when the learner returns, because the system may have kept the old process alive, with screens that still use the old
 * settings.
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
