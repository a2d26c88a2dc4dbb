import { createContext, type ReactNode, useContext, useMemo } from "react";
import { baseThemeUi } from "./baseThemeUi";
import { type ColorTheme, getLightColorTheme } from "./colorTheme";
import { type ResolvedStyle, resolveStyle, type SxStyle } from "./resolveStyle";
import type { ThemeUi } from "./themeUi";

/** Resolves one style, or a group of named styles at once. */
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

/** Supplies the lengths; mounted once, they never change while the app runs. */
export function ThemeProvider({ theme, children }: { theme: ThemeUi; children: ReactNode }) {
  const scales = useMemo(() => createStyleScales(theme), [theme]);
  return <StyleScaleContext value={scales}>{children}</StyleScaleContext>;
}

/** Supplies the colours of the mode in force. */
export function ColorThemeProvider({ theme, children }: { theme: ColorTheme; children: ReactNode }) {
  return <ColorThemeContext value={theme}>{children}</ColorThemeContext>;
}

export const useTheme = () => useContext(StyleScaleContext);

/** Outside a provider, the standard light colours. */
export const useKittenTheme = () => useContext(ColorThemeContext) ?? getLightColorTheme();
