import { moderateScale } from "@/ui-mobile/sizes";
import type { ThemeUi } from "./themeUi";

const scaleEntries = <Scale extends object>(entries: Scale): Scale =>
  Object.fromEntries(
    Object.entries(entries).map(([name, value]) => {
      const length = typeof value === "number" ? value : Number.parseFloat(value);
      return [name, Number.isNaN(length) ? value : moderateScale(length)];
    }),
  ) as Scale;

/** Adapts the theme's sizes and spaces to the screen's width. All other entries of the theme stay as they are. */
export const scaleThemeWithModerateScale = <Theme extends Pick<ThemeUi, "sizes" | "space">>(
  theme: Theme,
): Theme => ({
  ...theme,
  sizes: scaleEntries(theme.sizes),
  space: scaleEntries(theme.space),
});
