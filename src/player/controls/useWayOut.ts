import { useEffect } from "react";
import { enterFullScreen, exitFullScreen } from "@/core/constants";
import { useBackKey } from "@/navigation";
import { useOrientation } from "@/platform/orientation";
import { isAlone, leaveFullScreen } from "../core";

/**
 * Back action of pages with a player, for the back key and the back button. In full screen, it only leaves the full
 * screen. Otherwise it leaves the page.
 */
export function useWayOut(leave: () => void): () => void {
  const isLying = useOrientation() === "landscape";
  useEffect(() => {
    if (!isLying) return;
    enterFullScreen();
    return exitFullScreen;
  }, [isLying]);

  const goBack = () => (isAlone() ? leaveFullScreen() : leave());
  useBackKey(() => {
    goBack();
    return true;
  });
  useEffect(() => leaveFullScreen, []);
  return goBack;
}
