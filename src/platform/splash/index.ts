import * as SplashScreen from "expo-splash-screen";
import type { Splash } from "./contract";

export const splash: Splash = {
  // Both fail when the picture is gone already, which is all the same to the learner.
  keep: () => void SplashScreen.preventAutoHideAsync().catch(() => undefined),
  hide: () => void SplashScreen.hideAsync().catch(() => undefined),
};
