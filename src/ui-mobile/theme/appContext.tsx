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
 * Provides the app context to all views. A new context is passed on one render late, so that the views can first finish
 * rendering with the previous one. The render in between never reaches the screen, because it would mix the colours of
 * one mode with the pictures of the other. The first context is passed on at once, because an app in dark mode would
 * otherwise start in light mode.
 */
export function TavorProvider({ tavorCtx, children }: { tavorCtx: TavoroContext; children?: ReactNode }) {
  const [held, setHeld] = useState(tavorCtx);
  useLayoutEffect(() => setHeld(tavorCtx), [tavorCtx]);
  return <TavorCtx value={held}>{children}</TavorCtx>;
}

export const useTavoroCtx = () => useContext(TavorCtx);
