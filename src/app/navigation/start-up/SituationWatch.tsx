import { useEffect, useRef } from "react";
import { useAppStore, useStore } from "@/core/store";
import { appState } from "@/platform/app-state";
import { checkDeepLinkAndNavigate, removeDeepLinkListener } from "./launchLinks";
import { navigateToInitialScreens } from "./navigateToInitialScreens";

/**
 * Opens another screen when the learner's status requires it, for example when the school locks the learner out. Also
 * opens the link that brought the app back to the front. Renders nothing.
 */
export function SituationWatch() {
  const store = useAppStore();
  const situation = useStore(
    "selectSharedIsSchoolLocked",
    "selectSharedIsProfileBuildPending",
    "selectAppConfigData",
    "selectHasUserDismissedStorageConfigAlert",
    "selectSegmentSelectionPending",
    "selectUserLoginStatus",
    "selectUserSegmentId",
  );
  // The first render opens no screen, because the navigator's `onReady` callback does this when the app starts.
  const known = useRef(situation);
  useEffect(() => {
    if (known.current !== situation) void navigateToInitialScreens(store);
    known.current = situation;
  }, [situation, store]);

  useEffect(() => {
    const unsubscribe = appState.subscribe((phase) => {
      if (phase === "active") void checkDeepLinkAndNavigate();
    });
    return () => {
      unsubscribe();
      removeDeepLinkListener();
    };
  }, []);
  return null;
}
