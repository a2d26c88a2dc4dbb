import { StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import type { ColorTheme } from "./colorTheme";

/**
 * Caches the styles that `build` returns for a theme and its other arguments (size, status ...), so that a list of a
 * thousand buttons computes them only once. `StyleSheet.create` lets browsers use classes for these styles.
 */
export function perTheme<
  Words extends readonly (string | number | boolean | undefined)[],
  Styles extends Record<string, ViewStyle | TextStyle>,
>(build: (theme: ColorTheme, ...words: Words) => Styles) {
  const themes = new WeakMap<ColorTheme, Map<string, Styles>>();
  return (theme: ColorTheme, ...words: Words): Styles => {
    const made = themes.get(theme) ?? new Map<string, Styles>();
    if (made.size === 0) themes.set(theme, made);
    const key = words.join("|");
    const styles = made.get(key) ?? StyleSheet.create(build(theme, ...words));
    if (!made.has(key)) made.set(key, styles);
    return styles;
  };
}
