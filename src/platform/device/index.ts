import { getAndroidId, getIosIdForVendorAsync } from "expo-application";
import { uuid } from "expo-modules-core";
import { Dimensions, Platform, StatusBar } from "react-native";
import type { Device } from "./contract";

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
  const { NavigationBar } = await import("expo-navigation-bar");
  NavigationBar.setStyle(isLight ? "light" : "dark");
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
