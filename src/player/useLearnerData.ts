import { useMemo } from "react";
import { useStore } from "@/core/store";
import type { LessonData } from "./core";

/** Who learns, and what their picture is marked with. */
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
        // The watch time asks the store itself.
        sharedIsUserIsActive: true,
      }) satisfies Partial<LessonData>,
    [store],
  );
}
