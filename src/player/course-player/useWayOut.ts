import { useEffect, useRef } from "react";
import { useWindowDimensions } from "react-native";
import { fetchStatus } from "@/core/constants";
import { useAppStore } from "@/core/store";
import { navigateBack, useBackKey } from "@/navigation";
import { PaymentState } from "@/ui-mobile/enums";
import { isWide } from "../controls";
import { leaveFullScreen } from "./Player";

/** The back key, also as a button: out of the full screen first, then out of the course. */
export function useWayOut(noteAccess: () => void): () => void {
  const app = useAppStore();
  const window = useWindowDimensions();
  const isUpright = window.width <= window.height;
  const hasAskedForPortrait = useRef(false);
  useEffect(() => {
    if (isUpright) hasAskedForPortrait.current = false;
  }, [isUpright]);

  const goBack = () => {
    // Where the screen can't be turned, as in a wide browser window, the next press leaves.
    if (isWide() && !hasAskedForPortrait.current) {
      hasAskedForPortrait.current = true;
      return leaveFullScreen();
    }
    noteAccess();
    const isPaying =
      app.selectCurrentPaymentState() === PaymentState.PAYMENT_VERIFY &&
      app.selectPaymentFetchStatus() === fetchStatus.IN_PROGRESS;
    if (!isPaying) navigateBack();
  };
  useBackKey(() => {
    goBack();
    return true;
  });
  useEffect(() => leaveFullScreen, []);
  return goBack;
}
