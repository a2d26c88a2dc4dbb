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
  // Skips the first run, because the navigator routes the learner itself when it is ready.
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
