import { useEffect, useRef } from "react";
import { useAppStore, useStore } from "@/core/store";
import { appState } from "@/platform/app-state";
import { checkDeepLinkAndNavigate, removeDeepLinkListener } from "./launchLinks";
import { navigateToInitialScreens } from "./navigateToInitialScreens";

/** Sends the learner on when their situation changes, and opens the link that brought the app back. Draws nothing. */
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
  // The first run is the navigator's, once it is ready.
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
