import { useEffect, useRef } from "react";
import { Dimensions, StatusBar } from "react-native";
import { device } from "@/platform/device";
import { isIosDevice } from "@/ui-mobile/theme";
import { statusBarLook } from "./statusBarLook";

function applyLook(isDark: boolean): void {
  const { barStyle, backgroundColor } = statusBarLook(isDark);
  StatusBar.setBarStyle(barStyle);
  if (!isIosDevice) StatusBar.setBackgroundColor(backgroundColor);
  device.setButtonsLight(isDark);
}

interface StatusBarComponentProps {
  currentModeIsDark?: boolean;
}

/** Keeps the signs of the system's bars in step with the app's colours, which lie behind them, whatever the phone's own are. */
export function StatusBarComponent({ currentModeIsDark: isDark = false }: StatusBarComponentProps) {
  const latest = useRef(isDark);
  useEffect(() => {
    latest.current = isDark;
    applyLook(isDark);
  }, [isDark]);
  useEffect(() => {
    StatusBar.setHidden(false);
    const subscription = Dimensions.addEventListener("change", ({ window }) => {
      applyLook(latest.current);
      // On its side a full-screen player may have hidden the bar.
      if (window.width <= window.height) StatusBar.setHidden(false);
    });
    return () => subscription.remove();
  }, []);
  return <StatusBar hidden={false} animated />;
}
