import type { StyleProp } from "react-native";
import { type IconName, type IconStyle, IconsPack } from "@/assets";

export interface IconProps {
  name: IconName;
  style?: StyleProp<IconStyle>;
}

/** A glyph of the icon font: the `height` of its style is its size and `tintColor` its colour. */
export const Icon = ({ name, style }: IconProps) =>
  IconsPack.icons[name].toReactElement(style ? { style } : undefined);
