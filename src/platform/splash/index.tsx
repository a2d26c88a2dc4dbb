import { requireOptionalNativeModule } from "expo";
import * as SplashScreen from "expo-splash-screen";
import type { ReactNode } from "react";
import type { Splash } from "./contract";

export const splash: Splash = {
  // Both calls fail when the splash screen is gone already, and then there is nothing to do.
  keep: () => void SplashScreen.preventAutoHideAsync().catch(() => undefined),
  hide: () => void SplashScreen.hideAsync().catch(() => undefined),
  // The build gave the picture a ground for each mode; see modules/night-mode.
  prepareNext: (_ground, isDark) =>
    requireOptionalNativeModule<{ keep(isDark: boolean): void }>("NightMode")?.keep(isDark),
};

/** In a browser the shapes of the start's picture, so that they stay where the app has no list yet. */
export const ListShapes = (): ReactNode => null;
