import { DarkTheme, DefaultTheme, type Theme } from "@react-navigation/native";
import type { ColorTheme } from "@/ui-mobile/theme";

/** Applies the school's colours to the background that is visible between two screens. */
export function containerTheme(colors: ColorTheme, isDark: boolean): Theme {
  const base = isDark ? DarkTheme : DefaultTheme;
  return {
    ...base,
    colors: {
      ...base.colors,
      primary: colors["color-primary-500"],
      background: colors["background-basic-color-4"],
      card: colors["background-basic-color-1"],
      text: colors["text-basic-color"],
      border: colors["border-basic-color-3"],
    },
  };
}
