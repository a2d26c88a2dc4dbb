/*
 * Combines the smaller hooks into the data and callbacks of the profile builder screen. `useVisit`
 * collects the answers and hands them to `save`, which sends them and then fetches the questions
 * again. The resulting `isSaved` tells `useExit` that going back is no longer a skip. Hooks that
 * need another's result therefore come after it.
 */
import { useEffect, useState } from "react";
import { useAppStore, useStore } from "@/core/store";
import { apiStatus } from "../constants";
import type { ProfileDataEntry } from "../profile/models";
import type { ProfileFieldsProps } from "./models";
import { ProfieFieldUtils } from "./profieFieldUtils";
import { useExit } from "./useExit";
import type { useSignOut } from "./useSignOut";
import { useVisit } from "./useVisit";

/** The store fetches the profile questions once per learner. This hook refetches them on later visits. */
function useFreshQuestions() {
  const store = useAppStore();
  useEffect(() => {
    // When the status is idle or in progress, nothing is started here, so a first fetch that is
    // already running isn't doubled.
    const status = store.selectProfileFieldsFetchStatus();
    if (status === apiStatus.SUCCESS || status === apiStatus.FAILED) void store.doFetchProfileFieldsData();
  }, [store]);
}

function useSaving() {
  const store = useAppStore();
  // Stays true until the screen is unmounted, so fetching again after the save doesn't undo it.
  const [isSaved, setSaved] = useState(false);
  const save = (profileData: ProfileDataEntry[]) => {
    // Fetching and saving share this status, so a second press during a save is ignored, and so is
    // a press while the questions are being fetched.
    if (store.selectProfileFieldsFetchStatus() === apiStatus.INPROGRESS) return;
    void store.doUpdateProfileFieldsData({ profileData, userId: store.selectSharedUserId() }, () => {
      setSaved(true);
      void store.doFetchProfileFieldsData();
    });
  };
  return { isSaved, save };
}

export function useProfileBuilder(
  isEdit: boolean,
  leaving: ReturnType<typeof useSignOut>,
): ProfileFieldsProps {
  // The action is taken out so that `situation` holds only the selected values that
  // `constructData` expects.
  const { doFetchProfileFieldsData, ...situation } = useStore(
    "selectProfileFieldsFetchStatus",
    "selectProfileFieldsState",
    "selectProfileFieldsError",
    "selectAllProfileFieldsAttributes",
    "selectProfileFields",
    "selectProfileFieldsData",
    "selectIsMobileVerified",
    "selectSharedUserMobileNum",
    "doFetchProfileFieldsData",
  );
  useFreshQuestions();
  const { isSaved, save } = useSaving();
  const { visit, callbacks } = useVisit(save);
  const exit = useExit(isEdit, isSaved);
  const data = ProfieFieldUtils.constructData({ situation, visit, isEdit, isProfileSaveSuccess: isSaved });
  // Signing out is shown as loading, whatever the state of the profile questions.
  return {
    data: { ...data, isProfileFieldsPageLoading: data.isProfileFieldsPageLoading || leaving.isSigningOut },
    callbacks: {
      ...callbacks,
      ...exit,
      onSignOut: leaving.signOut,
      onRetry: () => void doFetchProfileFieldsData(),
    },
  };
}
