import { useEffect, useRef } from "react";
import { useWindowDimensions } from "react-native";
import { useBackKey } from "@/navigation";
import { isWide, leaveFullScreen } from "./fullScreen";

/** The back key of a page with a player, also as a button: out of the full screen first, then off the page. */
export function useWayOut(leave: () => void): () => void {
  const window = useWindowDimensions();
  const isUpright = window.width <= window.height;
  const hasAskedForPortrait = useRef(false);
  useEffect(() => {
    if (isUpright) hasAskedForPortrait.current = false;
  }, [isUpright]);

  const goBack = () => {
    // Where the screen can't be turned, as in a wide browser window, the next press leaves.
    if (!isWide() || hasAskedForPortrait.current) return leave();
    hasAskedForPortrait.current = true;
    leaveFullScreen();
  };
  useBackKey(() => {
    goBack();
    return true;
  });
  useEffect(() => leaveFullScreen, []);
  return goBack;
}
