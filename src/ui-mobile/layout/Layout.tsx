/*
 * Renders a view whose background colour comes from the current theme and the given level.
 */
import { View, type ViewProps } from "react-native";
import { perTheme, useKittenTheme } from "@/ui-mobile/theme";

export type Level = "1" | "2" | "3" | "4";

export interface LayoutProps extends ViewProps {
  /** Background colour: 1 is for cards, 4 for screens. */
  level?: Level;
}

const stylesOf = perTheme((theme, level: Level) => ({
  layout: { backgroundColor: theme[`background-basic-color-${level}`] },
}));

export function Layout({ level = "1", style, ...rest }: LayoutProps) {
  const { layout } = stylesOf(useKittenTheme(), level);
  // The caller's style comes last in the array, so it can override the background colour.
  return <View {...rest} style={style ? [layout, style] : layout} />;
}
