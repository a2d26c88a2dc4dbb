import { useEffect } from "react";
import { splash } from "@/platform/splash";
import type { Appearance } from "./appearance";

/** Stores the background colour and the colour mode, so that the splash screen of the next start matches the app. */
export function useNextStart({ kittenTheme, tavoroContext }: Appearance): void {
  const ground = kittenTheme["background-basic-color-4"];
  const isDarkMode = Boolean(tavoroContext.isDarkMode);
  useEffect(() => splash.prepareNext(ground, isDarkMode), [ground, isDarkMode]);
}
