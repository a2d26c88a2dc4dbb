import type { ReactElement } from "react";
import { type StyleProp, StyleSheet, type TextStyle } from "react-native";
import { IconFont, type IconName } from "./IconFont";

/** A text style whose `height` is the glyph's size and whose `tintColor` is its colour. */
export type IconStyle = TextStyle & { tintColor?: TextStyle["color"] };

export interface IconPackProps {
  name: IconName;
  style?: StyleProp<IconStyle>;
}

export function IconPack({ name, style }: IconPackProps) {
  if (!style) return <IconFont name={name} />;
  const { height, tintColor, ...rest } = (StyleSheet.flatten(style) ?? {}) as IconStyle;
  return <IconFont name={name} size={Number(height) || 0} color={tintColor} style={rest} />;
}

interface IconProvider {
  toReactElement(props?: Omit<IconPackProps, "name">): ReactElement;
}

// Lists draw thousands of glyphs: none needs a component in between.
const provider = (name: IconName): IconProvider => ({
  toReactElement: (props) => IconPack({ name, ...props }),
});

/** The pack of the icon font, which makes a glyph when it is asked for one. */
export const IconsPack = {
  name: "icons",
  icons: new Proxy({} as Readonly<Record<IconName, IconProvider>>, {
    get: (_, name) => provider(name as IconName),
  }),
} as const;
