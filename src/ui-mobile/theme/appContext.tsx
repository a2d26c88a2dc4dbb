import { createContext, type ReactNode, useContext, useLayoutEffect, useState } from "react";
import type { IconName } from "@/assets";
import type { ColorTheme } from "./colorTheme";
import type { FontNames } from "./fontNames";
import type { MobileTemplateConfig } from "./templateConfig";

/** What the root component hands to every view. Without a school configuration only `isDarkMode` is known. */
export interface TavoroContext {
  // biome-ignore lint/suspicious/noExplicitAny: the asset table types itself where it is defined
  assets?: any;
  mobileTemplateConfig?: MobileTemplateConfig;
  iconsPack?: unknown;
  iconMethods?: { hasIcon(name: string): name is IconName };
  changeTavoroContext?: (context: TavoroContext) => void;
  resetKittenTheme?: () => void;
  resetpellumoInstituteId?: () => void;
  /** The colours of the mode in which the record was built; `useKittenTheme` gives those in force. */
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
 * Passes a new record on one drawing late, so the views below first finish with the one they have. That drawing is
 * never seen: in it the colours of one mode would meet the pictures of the other. The first one has its record at once,
 * as a dark start would begin in the light mode without it.
 */
export function TavorProvider({ tavorCtx, children }: { tavorCtx: TavoroContext; children?: ReactNode }) {
  const [held, setHeld] = useState(tavorCtx);
  useLayoutEffect(() => setHeld(tavorCtx), [tavorCtx]);
  return <TavorCtx value={held}>{children}</TavorCtx>;
}

export const useTavoroCtx = () => useContext(TavorCtx);
