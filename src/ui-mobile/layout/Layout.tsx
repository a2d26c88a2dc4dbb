import { View, type ViewProps } from "react-native";
import { perTheme, useKittenTheme } from "@/ui-mobile/theme";

export type Level = "1" | "2" | "3" | "4";

export interface LayoutProps extends ViewProps {
  /** 1 is the surface of cards, 4 the ground of screens. */
  level?: Level;
}

const stylesOf = perTheme((theme, level: Level) => ({
  layout: { backgroundColor: theme[`background-basic-color-${level}`] },
}));

export function Layout({ level = "1", style, ...rest }: LayoutProps) {
  const { layout } = stylesOf(useKittenTheme(), level);
  return <View {...rest} style={style ? [layout, style] : layout} />;
}
