import { useEffect, useRef } from "react";
import { Dimensions, StatusBar, useColorScheme } from "react-native";
import { isIosDevice } from "@/ui-mobile/theme";
import { statusBarLook } from "./statusBarLook";

function applyLook(isDark: boolean): void {
  const { barStyle, backgroundColor } = statusBarLook(isDark);
  StatusBar.setBarStyle(barStyle);
  if (!isIosDevice) StatusBar.setBackgroundColor(backgroundColor);
}

interface StatusBarComponentProps {
  currentModeIsDark?: boolean;
}

/** Keeps the system's status bar in step with the colour mode. A phone in dark mode keeps a dark bar. */
export function StatusBarComponent({ currentModeIsDark = false }: StatusBarComponentProps) {
  const isSystemDark = useColorScheme() === "dark";
  const isDark = currentModeIsDark || isSystemDark;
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
