import { useEffect, useRef } from "react";
import { useAppStore, useStore } from "@/core/store";
import { entrance } from "@/navigation";
import { apiStatus } from "../constants";
import { goBackFromSettings, navigateBack } from "../navigation";
import type { ProfileFieldsCallbacks } from "./models";
import { isSkipLimitReached } from "./profieFieldUtils";

/**
 * Whether a request has failed since the screen was opened. In this case the learner can always leave,
 * because their answers can't be saved.
 */
function useHasFailed() {
  const store = useAppStore();
  const hasFailed = useRef(false);
  const { profileFieldsFetchStatus } = useStore("selectProfileFieldsFetchStatus");
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when the status changes
  useEffect(() => {
    if (store.selectProfileFieldsFetchStatus() === apiStatus.FAILED) hasFailed.current = true;
  }, [profileFieldsFetchStatus]);
  return hasFailed;
}

type Leaving = Pick<
  ProfileFieldsCallbacks,
  "onSkipProfile" | "onProfileFieldSuccess" | "onExitFromProfileFields"
>;

/** Handles leaving the profile questions after saving, skipping or going back. */
export function useExit(isEdit: boolean, isSaved: boolean): Leaving {
  const store = useAppStore();
  const hasFailed = useHasFailed();
  const navigatedBack = useRef(false);

  const leave = () => {
    if (navigatedBack.current) return;
    navigatedBack.current = true;
    entrance().excuseFromQuestions(store.selectSharedUserId());
    navigateBack(store.selectSharedIsUserLoggedIn());
  };
  const skip = () => {
    const status = store.selectProfileFieldsFetchStatus();
    const isFree = status === apiStatus.SUCCESS || status === apiStatus.IDLE;
    if (isFree && store.selectSharedIsUserLoggedIn())
      void store.doUpdateProfileFieldsData(
        { isProfileSkipped: true, userId: store.selectSharedUserId() },
        store.doFetchProfileFieldsData,
      );
    leave();
  };
  return {
    onSkipProfile: skip,
    onProfileFieldSuccess: leave,
    onExitFromProfileFields: (showAlert) => {
      const isHeld = isSkipLimitReached({ profileFieldsData: store.selectProfileFieldsData() });
      if (isEdit) goBackFromSettings();
      else if (isSaved) leave();
      else if (isHeld && !hasFailed.current) showAlert();
      else skip();
    },
  };
}
