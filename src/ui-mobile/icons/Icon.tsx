import type { StyleProp } from "react-native";
import { type IconName, type IconStyle, IconsPack } from "@/assets";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";
import { NEUTRAL_TINT } from "./tints";

export interface IconProps {
  name: IconName;
  /** `height` is the glyph's size; a `tintColor` wins over the neutral one. */
  style?: StyleProp<IconStyle>;
  /** There is one pack. */
  pack?: typeof IconsPack.name;
}

/** A glyph of the icon font. Its height is the theme's, unless it is given a style. */
export function Icon({ name, style }: IconProps) {
  const tintColor = useKittenTheme()[NEUTRAL_TINT];
  const height = useTheme().theme.sizes.iconSize;
  return IconsPack.icons[name].toReactElement({ style: [{ tintColor }, style ?? { height }] });
}
