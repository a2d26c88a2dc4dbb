import { getAndroidId, getIosIdForVendorAsync } from "expo-application";
import { requireNativeModule, uuid } from "expo-modules-core";
import { useContext } from "react";
import { Dimensions, Platform, StatusBar, useWindowDimensions } from "react-native";
import { SafeAreaFrameContext, SafeAreaInsetsContext } from "react-native-safe-area-context";
import type { Device, UseWindowSize } from "./contract";

export type { Size } from "./contract";

const isIos = Platform.OS === "ios";
const osRelease = Platform.OS === "android" ? Platform.constants.Release : String(Platform.Version);

async function setImmersive(isOn: boolean) {
  if (isIos) return;
  const { setVisibilityAsync } = await import("expo-navigation-bar");
  await setVisibilityAsync(isOn ? "hidden" : "visible");
}

async function setButtonsLight(isLight: boolean) {
  if (isIos) return;
  // The library's JavaScript ignores a style that it has already set, even if the window was recreated since then.
  await requireNativeModule("ExpoNavigationBar").setStyle(isLight ? "light" : "dark");
}

export const device: Device = {
  isIos,
  isIpad: Platform.OS === "ios" && Platform.isPad,
  osRelease,
  getWindowSize: () => Dimensions.get("window"),
  getScreenSize: () => Dimensions.get("screen"),
  getUniqueId: async () => (isIos ? ((await getIosIdForVendorAsync()) ?? "") : getAndroidId()),
  createUuid: () => uuid.v4(),
  setImmersive: (isOn) =>
    void setImmersive(isOn).catch((error) => console.log("No immersive mode", String(error))),
  setStatusBarHidden: (isHidden) => StatusBar.setHidden(isHidden),
  setButtonsLight: (isLight) => void setButtonsLight(isLight).catch(() => undefined),
};

/**
 * Calculates the window size from the safe area. Before Android 15, the size reported by the system excludes a notch
 * and the navigation bar, even when the bar is hidden, so a video of that size would not fill the screen.
 */
export const useWindowSize: UseWindowSize = () => {
  const window = useWindowDimensions();
  const { width, height } = useContext(SafeAreaFrameContext) ?? window;
  const { top = 0, bottom = 0 } = useContext(SafeAreaInsetsContext) ?? {};
  return { width, height: height - top - bottom };
};
