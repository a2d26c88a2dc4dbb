import { DarkTheme, DefaultTheme, type Theme } from "@react-navigation/native";
import type { ColorTheme } from "@/ui-mobile/theme";

/** React Navigation's theme in the school's colours. Its background is visible while a screen opens. */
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
