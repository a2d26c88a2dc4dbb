import { requireOptionalNativeModule } from "expo";
import * as SplashScreen from "expo-splash-screen";
import type { ReactNode } from "react";
import type { Splash } from "./contract";

export const splash: Splash = {
  // Both calls reject if the splash screen is already hidden. This can be ignored.
  keep: () => void SplashScreen.preventAutoHideAsync().catch(() => undefined),
  hide: () => void SplashScreen.hideAsync().catch(() => undefined),
  // The native splash screen has its own backgrounds for light and dark mode, so only the mode is stored.
  prepareNext: (_ground, isDark) =>
    requireOptionalNativeModule<{ keep(isDark: boolean): void }>("NightMode")?.keep(isDark),
};

/**
 * On phones, this component renders nothing. In browsers, it shows the placeholder of the splash screen until
 * the app's first list has loaded.
 */
export const ListShapes = (): ReactNode => null;
