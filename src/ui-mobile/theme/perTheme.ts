import { StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import type { ColorTheme } from "./colorTheme";

/**
 * Remembers what `build` made for a theme and a few words (size, status ...), so that a list of a thousand buttons
 * computes one style. Groups of styles are registered as style sheets, which the browser turns into classes.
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
