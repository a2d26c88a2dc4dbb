import { createContext, type ReactNode, useContext, useLayoutEffect, useState } from "react";
import type { IconName } from "@/assets";
import type { ColorTheme } from "./colorTheme";
import type { FontNames } from "./fontNames";
import type { MobileTemplateConfig } from "./templateConfig";

/** The data that the root component provides to all views. Without a school configuration, only `isDarkMode` is set. */
export interface TavoroContext {
  // biome-ignore lint/suspicious/noExplicitAny: the asset table has its types where it is defined
  assets?: any;
  mobileTemplateConfig?: MobileTemplateConfig;
  iconsPack?: unknown;
  iconMethods?: { hasIcon(name: string): name is IconName };
  changeTavoroContext?: (context: TavoroContext) => void;
  resetKittenTheme?: () => void;
  resetpellumoInstituteId?: () => void;
  /** The colours at the time when this context was created. `useKittenTheme` returns the current colours. */
  kittenTheme?: ColorTheme;
  darkThemeColor?: ColorTheme;
  lightThemeColor?: ColorTheme;
  themeUi?: object;
  isDarkMode?: boolean;
  toggleDarkMode?: (isDark: boolean) => void;
  fontNames?: FontNames;
  templates?: { kit?: string; variants?: Record<string, string> };
}

const empty: TavoroContext = {};

export const TavorCtx = createContext<TavoroContext>(empty);

/**
 * Provides the app context to all views. When the colour mode changes, the views get the new colours first,
 * and the new context one render later. The layout effect triggers this second render before the screen is
 * updated, so learners never see the new colours with the old pictures.
 */
export function TavorProvider({ tavorCtx, children }: { tavorCtx: TavoroContext; children?: ReactNode }) {
  const [held, setHeld] = useState(tavorCtx);
  useLayoutEffect(() => setHeld(tavorCtx), [tavorCtx]);
  return <TavorCtx value={held}>{children}</TavorCtx>;
}

export const useTavoroCtx = () => useContext(TavorCtx);
