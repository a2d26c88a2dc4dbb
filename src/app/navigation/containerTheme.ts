import { DarkTheme, DefaultTheme, type Theme } from "@react-navigation/native";
import type { ColorTheme } from "@/ui-mobile/theme";

/** What shows between two screens has the school's colours too. */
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
