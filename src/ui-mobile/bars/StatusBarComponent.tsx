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

/**
 * Sets the colour of the system bars' text and icons to fit the app's colour mode. The phone's own colour mode may
 * differ.
 */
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
      // A full-screen player may have hidden the status bar in landscape, so it is shown again in portrait.
      if (window.width <= window.height) StatusBar.setHidden(false);
    });
    return () => subscription.remove();
  }, []);
  return <StatusBar hidden={false} animated />;
}
