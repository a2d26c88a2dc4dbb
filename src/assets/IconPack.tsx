import type { ReactElement } from "react";
import { type StyleProp, StyleSheet, type TextStyle } from "react-native";
import { IconFont } from "./IconFont";

/** A text style whose `height` is the glyph's size and whose `tintColor` is its colour. */
export type IconStyle = TextStyle & { tintColor?: TextStyle["color"] };

export interface IconPackProps {
  name: string;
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
const provider = (name: string): IconProvider => ({
  toReactElement: (props) => IconPack({ name, ...props }),
});

/** The pack of the icon font: it answers every glyph name that it is asked for. */
export const IconsPack = {
  name: "icons",
  icons: new Proxy<Record<string, IconProvider>>({}, { get: (_, name) => provider(String(name)) }),
} as const;
