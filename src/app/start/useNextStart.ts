import { useEffect } from "react";
import { splash } from "@/platform/splash";
import type { Appearance } from "./appearance";

/** Stores the current colours, so that the next start begins with them. */
export function useNextStart({ kittenTheme, tavoroContext }: Appearance): void {
  const ground = kittenTheme["background-basic-color-4"];
  const isDarkMode = Boolean(tavoroContext.isDarkMode);
  useEffect(() => splash.prepareNext(ground, isDarkMode), [ground, isDarkMode]);
}
