import { moderateScale } from "@/ui-mobile/sizes";
import type { ThemeUi } from "./themeUi";

const scaleEntries = <Scale extends object>(entries: Scale): Scale =>
  Object.fromEntries(
    Object.entries(entries).map(([name, value]) => {
      const length = typeof value === "number" ? value : Number.parseFloat(value);
      return [name, Number.isNaN(length) ? value : moderateScale(length)];
    }),
  ) as Scale;

/** Adapts sizes and spaces to the screen. All other members stay as they are. */
export const scaleThemeWithModerateScale = <Theme extends Pick<ThemeUi, "sizes" | "space">>(
  theme: Theme,
): Theme => ({
  ...theme,
  sizes: scaleEntries(theme.sizes),
  space: scaleEntries(theme.space),
});
