import { createContext, type ReactNode, useContext, useMemo } from "react";
import { baseThemeUi } from "./baseThemeUi";
import { type ColorTheme, getLightColorTheme } from "./colorTheme";
import { type ResolvedStyle, resolveStyle, type SxStyle } from "./resolveStyle";
import type { ThemeUi } from "./themeUi";

/** Replaces steps of the theme's scales with lengths, in one style or in an object of named styles. */
export interface Sx {
  <Name extends string>(styles: Record<Name, SxStyle>): Record<Name, ResolvedStyle>;
  (style: SxStyle): ResolvedStyle;
}

export interface StyleScales {
  theme: ThemeUi;
  sx: Sx;
}

const createStyleScales = (theme: ThemeUi): StyleScales => ({
  theme,
  sx: ((style: object) => resolveStyle(theme, style)) as Sx,
});

const StyleScaleContext = createContext(createStyleScales(baseThemeUi));
const ColorThemeContext = createContext<ColorTheme | null>(null);

/** Provides the theme's lengths. This provider is mounted once, and the lengths don't change while the app runs. */
export function ThemeProvider({ theme, children }: { theme: ThemeUi; children: ReactNode }) {
  const scales = useMemo(() => createStyleScales(theme), [theme]);
  return <StyleScaleContext value={scales}>{children}</StyleScaleContext>;
}

export function ColorThemeProvider({ theme, children }: { theme: ColorTheme; children: ReactNode }) {
  return <ColorThemeContext value={theme}>{children}</ColorThemeContext>;
}

export const useTheme = () => useContext(StyleScaleContext);

/** Returns the colours of the current mode, or the standard light colours if there is no provider. */
export const useKittenTheme = () => useContext(ColorThemeContext) ?? getLightColorTheme();
