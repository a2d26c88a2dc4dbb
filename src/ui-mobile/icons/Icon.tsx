import type { StyleProp } from "react-native";
import { type IconName, type IconStyle, IconsPack } from "@/assets";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";
import { NEUTRAL_TINT } from "./tints";

export interface IconProps {
  name: IconName;
  /** `height` is the size of the icon. `tintColor` replaces the default colour. */
  style?: StyleProp<IconStyle>;
  /** This prop has no effect, because there is only one icon pack. */
  pack?: typeof IconsPack.name;
}

/** An icon of the icon font. Without a `style`, it has the icon size of the theme. */
export function Icon({ name, style }: IconProps) {
  const tintColor = useKittenTheme()[NEUTRAL_TINT];
  const height = useTheme().theme.sizes.iconSize;
  return IconsPack.icons[name].toReactElement({ style: [{ tintColor }, style ?? { height }] });
}
