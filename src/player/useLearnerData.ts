import { useMemo } from "react";
import { useStore } from "@/core/store";
import type { LessonData } from "./core";

/** Returns the data that the player needs about the learner, including the watermark. */
export function useLearnerData() {
  const store = useStore(
    "selectSharedAuthToken",
    "selectSharedUserId",
    "selectSharedUserName",
    "selectSharedUserEmail",
    "selectSharedUserMobileNum",
    "selectSharedIsWatermarkEnabled",
    "selectSharedIsUserDataWaterMarkDisabled",
    "selectSharedWaterMarkMsg",
  );
  return useMemo(
    () =>
      ({
        lr_token: store.sharedAuthToken,
        studentId: store.sharedUserId,
        userName: store.sharedUserName,
        email: store.sharedUserEmail,
        mobile: store.sharedUserMobileNum,
        isWatermarkEnabled: store.sharedIsWatermarkEnabled,
        isUserDataWaterMarkDisabled: store.sharedIsUserDataWaterMarkDisabled,
        wmarkMessage: store.sharedWaterMarkMsg,
        // A constant is enough here, because `useWatchTime` reads the current value from the store.
        sharedIsUserIsActive: true,
      }) satisfies Partial<LessonData>,
    [store],
  );
}
