import { useEffect } from "react";
import { useWindowDimensions } from "react-native";
import { generateWebViewMessage, NativeAppEvents } from "@/core/webview";
import { appState } from "@/platform/app-state";
import type { WebFrameHandle } from "@/platform/webview";

type Frame = { current: WebFrameHandle | null };

/**
 * Milliseconds that a rotation of the phone takes. Afterwards, the web page is told to update its layout, because web
 * views don't always do so themselves.
 */
const TURNING = 1000;
const resize = "window.dispatchEvent(new Event('resize'));";

export function useResizeSignal(frame: Frame): void {
  const { width, height } = useWindowDimensions();
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when the size of the window changes
  useEffect(() => {
    const timer = setTimeout(() => frame.current?.runScript(resize), TURNING);
    return () => clearTimeout(timer);
  }, [width, height, frame]);
}

/** Tells the page that the app has gone to the background, if the page wants to know. */
export function useBackgroundSignal(frame: Frame, isWanted: boolean): void {
  useEffect(() => {
    if (!isWanted) return undefined;
    const signal = generateWebViewMessage({ eventType: NativeAppEvents.onAppWentBackground, data: {} });
    return appState.subscribe((phase) => {
      if (phase !== "active") frame.current?.runScript(signal);
    });
  }, [frame, isWanted]);
}
