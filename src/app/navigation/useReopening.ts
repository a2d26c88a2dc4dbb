import { useEffect } from "react";
import { navigatorScreens } from "@/core/constants";
import { entrance, getCurrentRouteName } from "@/navigation";
import { appState } from "@/platform/app-state";

/**
 * Restarts the app when the learner returns after they were asked to reopen it. The system may have kept the old
 * process alive, and its screens still use the school's old template.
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
