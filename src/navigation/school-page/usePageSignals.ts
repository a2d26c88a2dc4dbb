import { useEffect } from "react";
import { useWindowDimensions } from "react-native";
import { generateWebViewMessage, NativeAppEvents } from "@/core/webview";
import { appState } from "@/platform/app-state";
import type { WebFrameHandle } from "@/platform/webview";

type Frame = { current: WebFrameHandle | null };

/** The page lays itself out when the phone has been turned, which it does not always notice by itself. */
const TURNING = 1000;
const resize = "window.dispatchEvent(new Event('resize'));";

export function useResizeSignal(frame: Frame): void {
  const { width, height } = useWindowDimensions();
  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of the window is the occasion
  useEffect(() => {
    const timer = setTimeout(() => frame.current?.runScript(resize), TURNING);
    return () => clearTimeout(timer);
  }, [width, height, frame]);
}

/** Tells the page that the learner has left the app, where it wants to know. */
export function useBackgroundSignal(frame: Frame, isWanted: boolean): void {
  useEffect(() => {
    if (!isWanted) return undefined;
    const signal = generateWebViewMessage({ eventType: NativeAppEvents.onAppWentBackground, data: {} });
    return appState.subscribe((phase) => {
      if (phase !== "active") frame.current?.runScript(signal);
    });
  }, [frame, isWanted]);
}
