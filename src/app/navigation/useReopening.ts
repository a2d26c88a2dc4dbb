import { useEffect } from "react";
import { navigatorScreens } from "@/core/constants";
import { type AppStore, useAppStore } from "@/core/store";
import { getCurrentRouteName } from "@/navigation";
import { appState } from "@/platform/app-state";
import { updates } from "@/platform/updates";

const isOutdated = (store: AppStore) =>
  store.selectIsPricingModelChanged() ||
  store.selectIsThemeConfigChanged() ||
  store.selectIsSegmentConfigChanged();

/**
 * A learner who was asked to close and reopen the app finds the school's new template when they come back. The phone
 * itself may have kept the code running, with the screens of the old one.
 */
export function useReopening(): void {
  const store = useAppStore();
  useEffect(() => {
    if (isOutdated(store)) void updates.restart();
    let wasAway = false;
    return appState.subscribe((phase) => {
      if (phase === "background") wasAway = true;
      if (phase !== "active" || !wasAway) return;
      wasAway = false;
      if (getCurrentRouteName() === navigatorScreens.APP_REFRESH_SCREEN) void updates.restart();
    });
  }, [store]);
}
