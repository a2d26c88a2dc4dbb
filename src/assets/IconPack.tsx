import type { ReactElement } from "react";
import { type StyleProp, StyleSheet, type TextStyle } from "react-native";
import { IconFont, type IconName } from "./IconFont";

/** A text style in which `height` is the icon's size and `tintColor` is its colour. */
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

// Lists render thousands of icons, so `IconPack` is called as a function, which adds no component to the tree.
const provider = (name: IconName): IconProvider => ({
  toReactElement: (props) => IconPack({ name, ...props }),
});

/** All icons of the icon font, by glyph name. */
export const IconsPack = {
  name: "icons",
  icons: new Proxy({} as Readonly<Record<IconName, IconProvider>>, {
    get: (_, name) => provider(name as IconName),
  }),
} as const;
