import { useEffect } from "react";
import { enterFullScreen, exitFullScreen } from "@/core/constants";
import { useBackKey } from "@/navigation";
import { useOrientation } from "@/platform/orientation";
import { isAlone, leaveFullScreen } from "../core";

/** The back key of a page with a player, also as a button: out of the full screen first, then off the page. */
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
